import { getFullCampaignDetails } from '@/app/api/campaigns';
import { useSignedInQuery } from '@/app/state';

/** Loads a campaign's details. The listing's campaign button and the campaign screen share this query. */
export function useCampaignDetails(id: number) {
  return useSignedInQuery({
    queryKey: ['getFullCampaignDetails', id],
    queryFn: () => getFullCampaignDetails(id),
  });
}
