import { recordPlatformCall } from '@/platform/simulated/index.web';
import type { Analytics } from './types';

const recorded =
  (call: string) =>
  async (...args: unknown[]) =>
    recordPlatformCall('analytics', call, ...args);

export const analytics: Analytics = {
  logEvent: recorded('logEvent'),
  logScreenView: recorded('logScreenView'),
  setUserId: recorded('setUserId'),
  setUserProperties: recorded('setUserProperties'),
  setDefaultEventParameters: recorded('setDefaultEventParameters'),
};
