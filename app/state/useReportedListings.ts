import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { dayInMilliseconds } from '@/app/core/helpers';
import { getFromStorage, setInStorage } from '@/app/core/storage';

const STORAGE_KEY = 'reported_listings';
const QUERY_KEY = ['reportedListings'];

const readReported = () => getFromStorage<number[]>(STORAGE_KEY, []);

/** Listings that were reported on this device; later searches leave them out. */
export function useReportedListings() {
  const queryClient = useQueryClient();
  const { data: reportedListings } = useQuery({
    queryKey: QUERY_KEY,
    queryFn: readReported,
    networkMode: 'always',
    gcTime: dayInMilliseconds,
  });

  // The stored list is read at the moment of writing: another screen may have
  // added to it since this one was drawn.
  const addToReportedListing = useCallback(
    async (listingId: number) => {
      await setInStorage(STORAGE_KEY, [...(await readReported()), listingId]);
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
