// The order matters: crash reporting and attribution start before anything is drawn.
import { LogBox } from 'react-native';
import { initAdjust } from '@/app/core/attribution';
import { initSentry, wrapRoot } from '@/app/core/crashReporting';
import { prefetchPositionIfPermitted } from '@/app/core/position';
import { settings } from '@/app/core/settings';
import { messenger } from '@/platform/messenger';
import { registerRoot } from '@/platform/root';

LogBox.ignoreAllLogs();
initSentry();
initAdjust();
messenger.start({ apiKey: settings.intercomApiKey, appId: settings.intercomAppId });
registerRoot('tarvik', () => {
  // Not earlier: a push message starts the code in the background, where no position is found.
  prefetchPositionIfPermitted().catch(() => undefined);
  // An import would run at once.
  const { App }: typeof import('./shell/App') = require('./shell/App');
  return wrapRoot(App);
});
