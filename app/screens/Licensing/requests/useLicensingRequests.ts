import { useOwnQuery, useUser } from '@/app/state';
import { getLicensingRequests } from './operations';

const SHOWN = 3;

export function useLicensingRequests() {
  const { hasAds } = useUser();
  const { data = [] } = useOwnQuery({
    queryKey: ['getLicensingRequests'],
    queryFn: async () => (await getLicensingRequests())?.licensing_requests?.slice(0, SHOWN) ?? [],
    enabled: hasAds,
  });
  return hasAds ? data : [];
}
