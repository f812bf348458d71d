import { useQuery } from '@tanstack/react-query';
import { useUser } from '@/app/state';
import { fetchPayfortDetails } from '../operations';

/** Gives the details as soon as they are there, and asks again for what did not load. */
export function useGatewayDetails() {
  const userId = useUser().user?.user_id;
  const { data, refetch } = useQuery({
    queryKey: ['fetchPayfortDetails', userId],
    queryFn: () => fetchPayfortDetails(),
    enabled: Boolean(userId),
    // Without a connection a press fails at once. Waiting, it would pay by itself later.
    networkMode: 'always',
  });
  return async () => data ?? (await refetch()).data;
}
