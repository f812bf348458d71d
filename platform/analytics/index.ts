import {
  getAnalytics,
  logEvent,
  setDefaultEventParameters,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';
import type { Analytics } from './types';

// A build without Firebase's own configuration file reports nothing.
const whenConfigured =
  <Args extends unknown[]>(call: (...args: Args) => Promise<void> | void) =>
  async (...args: Args) => {
    if (getApps().length > 0) await call(...args);
  };

export const analytics: Analytics = {
  logEvent: whenConfigured((name, params) => logEvent(getAnalytics(), name, params)),
  logScreenView: whenConfigured((screen) => logEvent(getAnalytics(), 'screen_view', screen)),
  setUserId: whenConfigured((id) => setUserId(getAnalytics(), id)),
  setUserProperties: whenConfigured((properties) => setUserProperties(getAnalytics(), properties)),
  setDefaultEventParameters: whenConfigured((parameters) =>
    setDefaultEventParameters(getAnalytics(), parameters),
  ),
};
