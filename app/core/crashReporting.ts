import type { ComponentType } from 'react';
import { crashReporting } from '@/platform/crashReporting';
import { deviceInfo } from './device';
import { settings } from './settings';

// "3.1.63" becomes the build number 30163.
function distOf(version: string) {
  const [major, ...rest] = version.split('.');
  return [major, ...rest.map((part) => part.padStart(2, '0'))].join('');
}

export function initSentry() {
  crashReporting.start({
    dsn: settings.sentryDsn,
    release: deviceInfo.version,
    dist: distOf(deviceInfo.version),
    environment: settings.environment,
    tracesSampleRate: 0.1,
  });
}

export const wrapRoot = (Root: ComponentType) => crashReporting.wrap(Root);

export const captureException = (error: unknown, tags?: Record<string, string>) =>
  crashReporting.captureException(error, tags);

export const setCrashUser = (user: Record<string, string> | null) => crashReporting.setUser(user);

/** Traces the changes of route from the moment the navigation container is ready. */
export const SentryRoutingInstrumentation = {
  registerNavigationContainer: (navigationRef: unknown) => crashReporting.traceNavigation(navigationRef),
};

/** The app's console logger. It sends nothing. */
export const logToSentry = (...values: unknown[]) => console.info(...values);
