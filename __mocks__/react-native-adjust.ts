import { NativeModules } from 'react-native';

// Mock only the native module. The package's own JavaScript runs in tests.
NativeModules.Adjust = {
  initSdk: jest.fn(),
  trackEvent: jest.fn(),
  processDeeplink: jest.fn(),
  setPushToken: jest.fn(),
  setDeferredDeeplinkCallbackImplemented: jest.fn(),
  addListener: jest.fn(),
  removeListeners: jest.fn(),
};

module.exports = jest.requireActual('react-native-adjust');
