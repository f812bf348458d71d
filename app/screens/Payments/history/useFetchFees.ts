import { combineRequestStates, toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useSignedInQuery } from '@/app/state';
import { getFees, getRecurringFees, type Payment } from './operations';

function usePaymentRows(key: string, type: Payment['type'], fetchPayments: typeof getFees) {
  const query = useSignedInQuery({
    queryKey: [key],
    queryFn: async (): Promise<Payment[]> =>
      asList((await fetchPayments())?.list).map((payment) => ({ ...payment, type })),
  });
  return { rows: query.data ?? [], request: toRequestState(query, 'payments_not_loaded') };
}

/** Fetches all payments of the user: first the one-time payments, then the recurring ones. */
export function useFetchFees() {
  const single = usePaymentRows('getFees', 'fee', getFees);
  const recurring = usePaymentRows('getRecurringFees', 'recurring_fee', getRecurringFees);
  return {
    fees: [...single.rows, ...recurring.rows],
    request: combineRequestStates([single.request, recurring.request]),
  };
}
