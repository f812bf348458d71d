import type { ComponentType } from 'react';

export interface CrashReportingSettings {
  /** Without an address nothing is reported. */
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
  /** Times every change of route from now on; called when the container is ready. */
  traceNavigation(navigationRef: unknown): void;
  /** Adds the service's own measurements to the root component. Called once it has started. */
  wrap(Root: ComponentType): ComponentType;
}
