import { useSignedInQuery, useUser } from '@/app/state';
import { getLicensingRequests } from './operations';

const MAX_SHOWN = 3;

export function useFirstLicensingRequests() {
  const { hasAds } = useUser();
  const { data = [] } = useSignedInQuery({
    queryKey: ['getLicensingRequests'],
    queryFn: async () => (await getLicensingRequests())?.licensing_requests?.slice(0, MAX_SHOWN) ?? [],
    enabled: hasAds,
  });
  return hasAds ? data : [];
}
