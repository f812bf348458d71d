import { openMapAsRoot } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { logout, resetDefaultSearch } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';

/** Nothing here waits for the server: on this device the user is signed out at once. */
export function signOutToMap() {
  appStore.dispatch(logout());
  appStore.dispatch(resetDefaultSearch());
  openMapAsRoot();
  toast({ body: strings('logged_out_success') });
}
