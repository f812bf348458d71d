import { queryClient } from '@/app/core/queryClient';
import { fetchAuthState, restartSearch } from '@/app/state';

/**
 * Returns the mutation key for changes to a campaign. All screens share the key, so that only one change runs
 * at a time.
 */
export const getCampaignUpdateKey = (id?: number) => ['changeCampaign', id] as const;

/**
 * Reloads everything that a campaign affects: the search results, where campaigns come first, and the wallet,
 * which pays for them.
 */
export function reloadCampaignsSearchAndWallet() {
  restartSearch();
  fetchAuthState();
  // Also reload the list and the details of campaigns: the user may have returned to them before the server
  // saved the change.
  for (const name of ['getSovCampaigns', 'getFullCampaignDetails']) {
    queryClient.invalidateQueries({ queryKey: [name] });
  }
}
