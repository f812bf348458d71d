import { usePagedList } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { type BookingRecordsType, getMyBookingRecords, getMyListingsBookingRecords } from '../operations';

const PAGE_SIZE = 20;

interface Options {
  recordsType: BookingRecordsType;
  /** If true, loads bookings of the user's own units instead of bookings that the user has made. */
  isListingOwner?: boolean;
}

export function useMyBookingRecords({ recordsType, isListingOwner = false }: Options) {
  const getRecords = isListingOwner ? getMyListingsBookingRecords : getMyBookingRecords;
  return usePagedList({
    queryKey: ['getMyBookingRecords', recordsType, isListingOwner],
    notLoaded: 'bookings_not_loaded',
    fetchPage: async (page: number = 1) => ({
      // The server may return null if there are no bookings.
      list: asList(await getRecords({ type: recordsType, page, limit: PAGE_SIZE })),
    }),
    listKey: 'list',
    nextCursor: ({ list }, { pages }) => (list.length >= PAGE_SIZE ? pages + 1 : undefined),
    refetchOnWindowFocus: true,
  });
}
