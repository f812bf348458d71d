import { usePagedList } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { getPayouts } from '../operations';

const PAGE_SIZE = 10;

export const usePayoutsList = () =>
  usePagedList({
    queryKey: ['getPayouts'],
    notLoaded: 'payouts_not_loaded',
    // The server may return null if the user has no payouts.
    fetchPage: async (offset: number = 0) => ({
      payouts: asList((await getPayouts({ offset, limit: PAGE_SIZE }))?.payouts),
    }),
    listKey: 'payouts',
    idKey: 'payout_id',
    nextCursor: ({ payouts }, { pages }) => (payouts.length >= PAGE_SIZE ? pages * PAGE_SIZE : undefined),
  });
