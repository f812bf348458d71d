import { useQuery } from '@tanstack/react-query';
import { useUser } from '@/app/state';
import { getLicensingRequests } from './operations';

const SHOWN = 3;

export function useLicensingRequests() {
  const { user, hasAds } = useUser();
  const { data = [] } = useQuery({
    queryKey: ['getLicensingRequests', user?.user_id],
    queryFn: async () => (await getLicensingRequests())?.licensing_requests?.slice(0, SHOWN) ?? [],
    enabled: hasAds,
  });
  return hasAds ? data : [];
}
