import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { dayInMilliseconds } from '@/app/core/helpers';
import { aNumber, listOf } from '@/app/core/shapes';
import { getFromStorage, setInStorage, storageKey } from '@/app/core/storage';

const KEY = storageKey('reported_listings', listOf(aNumber), []);
const QUERY_KEY = ['reportedListings'];

/** Listings that were reported on this device; later searches leave them out. */
export function useReportedListings() {
  const queryClient = useQueryClient();
  const { data: reportedListings } = useQuery({
    queryKey: QUERY_KEY,
    queryFn: () => getFromStorage(KEY),
    networkMode: 'always',
    gcTime: dayInMilliseconds,
  });

  // The stored list is read at the moment of writing: another screen may have
  // added to it since this one was drawn.
  const addToReportedListing = useCallback(
    async (listingId: number) => {
      await setInStorage(KEY, [...(await getFromStorage(KEY)), listingId]);
      await queryClient.invalidateQueries({ queryKey: QUERY_KEY });
    },
    [queryClient],
  );

  const filterReportedListings = useCallback(
    <Row extends { id: number }>(listings: Row[]) =>
      listings.filter(({ id }) => !reportedListings?.includes(id)),
    [reportedListings],
  );

  return { reportedListings, addToReportedListing, filterReportedListings };
}
