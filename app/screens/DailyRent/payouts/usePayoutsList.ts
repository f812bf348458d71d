import { usePagedList } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { getPayouts } from '../operations';

const PAGE = 10;

export const usePayoutsList = () =>
  usePagedList({
    queryKey: ['getPayouts'],
    notLoaded: 'payouts_not_loaded',
    // Who has earned nothing may get no list at all.
    fetchPage: async (offset: number = 0) => ({
      payouts: asList((await getPayouts({ offset, limit: PAGE }))?.payouts),
    }),
    listKey: 'payouts',
    idKey: 'payout_id',
    nextCursor: ({ payouts }, { pages }) => (payouts.length >= PAGE ? pages * PAGE : undefined),
  });
