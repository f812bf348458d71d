// Starts crash reporting and attribution before anything is rendered.
import { LogBox } from 'react-native';
import { initAdjust } from '@/app/core/attribution';
import { initSentry, withCrashReporting } from '@/app/core/crashReporting';
import { prefetchPositionIfPermitted } from '@/app/core/position';
import { settings } from '@/app/core/settings';
import { messenger } from '@/platform/messenger';
import { startRootComponent } from '@/platform/root';

LogBox.ignoreAllLogs();
initSentry();
initAdjust();
messenger.start({ apiKey: settings.intercomApiKey, appId: settings.intercomAppId });
startRootComponent('tarvik', () => {
  // Runs only when the app is rendered. A push message also starts this file in the background, where the
  // device returns no position.
  prefetchPositionIfPermitted().catch(() => undefined);
  // Uses `require`, because an `import` would load the whole app before crash reporting starts.
  const { App }: typeof import('./shell/App') = require('./shell/App');
  return withCrashReporting(App);
});
