import { reloadAppAsync } from 'expo';
import { markLatestLinkAsHandled } from '@/platform/linking/incomingLinks';

/** Restarts the app. Doesn't reopen the last link, because the link's screen may have caused the restart. */
export function restartApp() {
  markLatestLinkAsHandled()
    .catch(() => undefined)
    .then(() => reloadAppAsync());
}
