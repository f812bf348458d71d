import { useQuery } from '@tanstack/react-query';
import { getFullCampaignDetails } from '@/app/api/campaigns';
import { useUser } from '@/app/state';

/** A listing's card and the campaign's own page share the answer. */
export function useCampaignDetails(id: number) {
  const userId = useUser().user?.user_id;
  return useQuery({
    queryKey: ['getFullCampaignDetails', id, userId],
    queryFn: () => getFullCampaignDetails(id),
  });
}
