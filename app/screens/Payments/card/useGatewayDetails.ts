import { useOwnQuery } from '@/app/state';
import { fetchPayfortDetails } from '../operations';

/** Gives the details as soon as they are there, and asks again for what did not load. */
export function useGatewayDetails() {
  const { data, refetch } = useOwnQuery({
    queryKey: ['fetchPayfortDetails'],
    queryFn: () => fetchPayfortDetails(),
    // Without a connection a press fails at once. Waiting, it would pay by itself later.
    networkMode: 'always',
  });
  return async () => (data?.payfort_token_url ? data : (await refetch()).data);
}
