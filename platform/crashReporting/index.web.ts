import { recordPlatformCall } from '@/platform/simulated/index.web';
import type { CrashReporting } from './types';

export const crashReporting: CrashReporting = {
  start: ({ release, dist, environment, tracesSampleRate }) =>
    recordPlatformCall('crashReporting', 'start', { release, dist, environment, tracesSampleRate }),
  captureException(error, tags) {
    console.error(error);
    recordPlatformCall(
      'crashReporting',
      'captureException',
      error instanceof Error ? error.message : String(error),
      tags,
    );
  },
  setUser: (user) => recordPlatformCall('crashReporting', 'setUser', user),
  traceNavigation: () => recordPlatformCall('crashReporting', 'traceNavigation'),
  wrap: (Root) => Root,
};
