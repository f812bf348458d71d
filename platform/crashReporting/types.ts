import type { ComponentType } from 'react';

export interface CrashReportingSettings {
  /** URL to which Sentry reports errors. If empty, nothing is reported. */
  dsn: string;
  release: string;
  dist: string;
  environment: string;
  tracesSampleRate: number;
}

export interface CrashReporting {
  start(settings: CrashReportingSettings): void;
  captureException(error: unknown, tags?: Record<string, string>): void;
  setUser(user: Record<string, string> | null): void;
  /** Measures how long each navigation takes. Call this when the navigation container is ready. */
  traceNavigation(navigationRef: unknown): void;
  /** Adds Sentry's performance measurements to the root component. Call this after `start`. */
  wrap(Root: ComponentType): ComponentType;
}
