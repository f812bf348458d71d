import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { dayInMilliseconds } from '@/app/core/helpers';
import { createListParser, parseNumber } from '@/app/core/parsers';
import { defineStorageKey, getFromStorage, setInStorage } from '@/app/core/storage';

const reportedListingsKey = defineStorageKey('reported_listings', createListParser(parseNumber), []);
const QUERY_KEY = ['reportedListings'];

/**
 * Returns the ids of the listings that were reported on this device, a function to add an id, and a function
 * that filters the reported listings out of a list.
 */
export function useReportedListings() {
  const queryClient = useQueryClient();
  const { data: reportedListings } = useQuery({
    queryKey: QUERY_KEY,
    queryFn: () => getFromStorage(reportedListingsKey),
    networkMode: 'always',
    gcTime: dayInMilliseconds,
  });

  // Reads the stored list again before writing, because another screen may have added a listing meanwhile.
  const addToReportedListing = useCallback(
    async (listingId: number) => {
      await setInStorage(reportedListingsKey, [...(await getFromStorage(reportedListingsKey)), listingId]);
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
