import { recordPlatformCall } from '@/platform/simulated/index.web';
import type { Attribution } from './types';

export const attribution: Attribution = {
  start: ({ appToken, production }) => recordPlatformCall('attribution', 'start', { appToken, production }),
  track: (event) => recordPlatformCall('attribution', 'track', event),
  openedUrl: (url) => recordPlatformCall('attribution', 'openedUrl', url),
  setPushToken: (token) => recordPlatformCall('attribution', 'setPushToken', token),
};
