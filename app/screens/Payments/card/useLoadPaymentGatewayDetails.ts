import { useSignedInQuery } from '@/app/state';
import { fetchPayfortDetails } from '../operations';

/**
 * Returns a function that resolves with the gateway details, and loads them again if the first request
 * failed.
 */
export function useLoadPaymentGatewayDetails() {
  const { data, refetch } = useSignedInQuery({
    queryKey: ['fetchPayfortDetails'],
    queryFn: () => fetchPayfortDetails(),
    // Fails immediately when offline. A paused request would continue later and charge the card unexpectedly.
    networkMode: 'always',
  });
  return async () => (data?.payfort_token_url ? data : (await refetch()).data);
}
