import { reloadAppAsync } from 'expo';
import { leaveStartLink } from '@/platform/linking/startLink';

/** Without a link that has been opened: its screen may be why a restart was needed. */
export function restartApp() {
  leaveStartLink()
    .catch(() => undefined)
    .then(() => reloadAppAsync());
}
