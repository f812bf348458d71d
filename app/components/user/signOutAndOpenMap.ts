import { openMapAsRoot } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { logout, resetDefaultSearch } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';

/**
 * Signs the user out, resets the search, and opens the map. Doesn't wait for the server, so the user is
 * signed out on this device immediately.
 */
export function signOutAndOpenMap() {
  appStore.dispatch(logout());
  appStore.dispatch(resetDefaultSearch());
  openMapAsRoot();
  toast({ body: strings('logged_out_success') });
}
