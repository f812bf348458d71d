import { usePagedList } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { getMyBookingRecords, getMyListingsBookingRecords, type RecordsType } from '../operations';

const PAGE = 20;

interface Options {
  recordsType: RecordsType;
  /** The bookings on the user's units, not those that the user has made. */
  isListingOwner?: boolean;
}

export function useMyBookingRecords({ recordsType, isListingOwner = false }: Options) {
  const getRecords = isListingOwner ? getMyListingsBookingRecords : getMyBookingRecords;
  return usePagedList({
    queryKey: ['getMyBookingRecords', recordsType, isListingOwner],
    notLoaded: 'bookings_not_loaded',
    fetchPage: async (page: number = 1) => ({
      // Who has booked nothing may get no list at all.
      list: asList(await getRecords({ type: recordsType, page, limit: PAGE })),
    }),
    listKey: 'list',
    nextCursor: ({ list }, { pages }) => (list.length >= PAGE ? pages + 1 : undefined),
    refetchOnWindowFocus: true,
  });
}
