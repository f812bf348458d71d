// The order matters: crash reporting and attribution start before anything is drawn.
import { initAdjust } from '@/app/core/attribution';
import { initSentry } from '@/app/core/crashReporting';
import { registerRoot } from '@/platform/root';
import { App } from './shell/App';

initSentry();
initAdjust();
registerRoot('tarvik', App);
