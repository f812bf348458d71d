import type { ComponentType } from 'react';
import { crashReporting } from '@/platform/crashReporting';
import { deviceInfo } from './device';
import { settings } from './settings';

// Returns the build number of a version: "30163" for "3.1.63".
function toBuildNumber(version: string) {
  const [major, ...rest] = version.split('.');
  return [major, ...rest.map((part) => part.padStart(2, '0'))].join('');
}

export function initSentry() {
  crashReporting.start({
    dsn: settings.sentryDsn,
    release: deviceInfo.version,
    dist: toBuildNumber(deviceInfo.version),
    environment: settings.environment,
    tracesSampleRate: 0.1,
  });
}

export const withCrashReporting = (Root: ComponentType) => crashReporting.wrap(Root);

export const captureException = (error: unknown, tags?: Record<string, string>) =>
  crashReporting.captureException(error, tags);

export const setCrashReportUser = (user: Record<string, string> | null) => crashReporting.setUser(user);

/** Reports screen changes to the crash-reporting service, once the navigation container is ready. */
export const SentryRoutingInstrumentation = {
  registerNavigationContainer: (navigationRef: unknown) => crashReporting.traceNavigation(navigationRef),
};

/** Logs to the console only. Nothing is sent to the crash-reporting service, despite the name. */
export const logToSentry = (...values: unknown[]) => console.info(...values);
