import {
  captureException,
  init,
  reactNativeTracingIntegration,
  reactNavigationIntegration,
  setUser,
  wrap,
} from '@sentry/react-native';
import type { CrashReporting } from './types';

const navigation = reactNavigationIntegration();
// Never trace requests: Sentry would receive their URLs, which can contain the auth token.
const tracing = reactNativeTracingIntegration({ shouldCreateSpanForRequest: () => false });
let isStarted = false;

export const crashReporting: CrashReporting = {
  start(settings) {
    if (!settings.dsn) return;
    isStarted = true;
    // No breadcrumbs: they would add console logs and requests, and thus users' data, to each report.
    init({
      ...settings,
      sendDefaultPii: false,
      maxBreadcrumbs: 0,
      integrations: [navigation, tracing],
    });
  },
  captureException(error, tags) {
    if (isStarted) captureException(error, { tags });
    else console.error(error);
  },
  setUser,
  traceNavigation(navigationRef) {
    if (isStarted) navigation.registerNavigationContainer(navigationRef);
  },
  wrap: (Root) => (isStarted ? wrap(Root) : Root),
};
