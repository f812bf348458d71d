import { queryClient } from '@/app/core/queryClient';
import { fetchAuthState, searchAgain } from '@/app/state';

/** A campaign is changed once at a time, whichever page does it. */
export const changeOf = (id?: number) => ['changeCampaign', id] as const;

/** A running campaign leads the search, and is paid from the wallet. */
export function campaignsChanged() {
  searchAgain();
  fetchAuthState();
  // Whoever has gone back to them while the answer was on its way finds the new state there.
  for (const name of ['getSovCampaigns', 'getFullCampaignDetails']) {
    queryClient.invalidateQueries({ queryKey: [name] });
  }
}
