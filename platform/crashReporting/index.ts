import * as Sentry from '@sentry/react-native';
import type { CrashReporting } from './types';

export type { CrashReportingSettings } from './types';

const navigation = Sentry.reactNavigationIntegration();
// A traced request would report its address, and with it the login token.
const tracing = Sentry.reactNativeTracingIntegration({ shouldCreateSpanForRequest: () => false });
let isStarted = false;

export const crashReporting: CrashReporting = {
  start(settings) {
    if (!settings.dsn) return;
    isStarted = true;
    // Console lines and requests would carry what the app logs and sends into each report.
    Sentry.init({
      ...settings,
      sendDefaultPii: false,
      maxBreadcrumbs: 0,
      integrations: [navigation, tracing],
    });
  },
  captureException(error, tags) {
    if (isStarted) Sentry.captureException(error, { tags });
    else console.error(error);
  },
  setUser: (user) => Sentry.setUser(user),
  traceNavigation(navigationRef) {
    if (isStarted) navigation.registerNavigationContainer(navigationRef);
  },
  wrap: (Root) => (isStarted ? Sentry.wrap(Root) : Root),
};
