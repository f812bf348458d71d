import { record } from '@/platform/outside/index.web';
import type { Analytics } from './types';

const recorded =
  (call: string) =>
  async (...args: unknown[]) =>
    record('analytics', call, ...args);

export const analytics: Analytics = {
  logEvent: recorded('logEvent'),
  logScreenView: recorded('logScreenView'),
  setUserId: recorded('setUserId'),
  setUserProperties: recorded('setUserProperties'),
  setDefaultEventParameters: recorded('setDefaultEventParameters'),
};
