import { usePagedList } from '@/app/components/lists';
import { getPayouts } from '../operations';

const PAGE = 10;

export const usePayoutsList = () =>
  usePagedList({
    queryKey: ['getPayouts'],
    fetchPage: (offset: number = 0) => getPayouts({ offset, limit: PAGE }),
    listKey: 'payouts',
    idKey: 'payout_id',
    nextCursor: ({ payouts }, { pages }) => (payouts.length >= PAGE ? pages * PAGE : undefined),
  });
