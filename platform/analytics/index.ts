import {
  getAnalytics,
  logEvent,
  setDefaultEventParameters,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';
import type { Analytics } from './types';

// Wraps an analytics function. The wrapped function does nothing if the build has no Firebase app, which
// needs the file `google-services.json`.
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
