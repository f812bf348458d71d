import { fetchAuthState, searchAgain } from '@/app/state';

/** A running campaign leads the search, and is paid from the wallet. */
export function campaignsChanged() {
  searchAgain();
  fetchAuthState();
}
