import { NativeModules } from 'react-native';

// The library itself runs, on a native half that only listens.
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
