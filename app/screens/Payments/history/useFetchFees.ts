import { joinRequests, toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useOwnQuery } from '@/app/state';
import { getFees, getRecurringFees, type Payment } from './operations';

function useRows(key: string, type: Payment['type'], operation: typeof getFees) {
  const query = useOwnQuery({
    queryKey: [key],
    queryFn: async (): Promise<Payment[]> =>
      asList((await operation())?.list).map((payment) => ({ ...payment, type })),
  });
  return { rows: query.data ?? [], request: toRequestState(query, 'payments_not_loaded') };
}

/** All that the user has paid: the single payments before those that come again. */
export function useFetchFees() {
  const single = useRows('getFees', 'fee', getFees);
  const recurring = useRows('getRecurringFees', 'recurring_fee', getRecurringFees);
  return {
    fees: [...single.rows, ...recurring.rows],
    request: joinRequests([single.request, recurring.request]),
  };
}
