import { getFullCampaignDetails } from '@/app/api/campaigns';
import { useOwnQuery } from '@/app/state';

/** A listing's card and the campaign's own page share the answer. */
export function useCampaignDetails(id: number) {
  return useOwnQuery({
    queryKey: ['getFullCampaignDetails', id],
    queryFn: () => getFullCampaignDetails(id),
  });
}
