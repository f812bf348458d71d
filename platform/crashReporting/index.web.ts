import { record } from '@/platform/outside/index.web';
import type { CrashReporting } from './types';

export type { CrashReportingSettings } from './types';

export const crashReporting: CrashReporting = {
  start: ({ release, dist, environment, tracesSampleRate }) =>
    record('crashReporting', 'start', { release, dist, environment, tracesSampleRate }),
  captureException(error, tags) {
    console.error(error);
    record(
      'crashReporting',
      'captureException',
      error instanceof Error ? error.message : String(error),
      tags,
    );
  },
  setUser: (user) => record('crashReporting', 'setUser', user),
  traceNavigation: () => record('crashReporting', 'traceNavigation'),
  wrap: (Root) => Root,
};
