import { useState } from 'react';
import { getIdsForGroup } from '@/app/api/categories';
import { getOrdersListings } from '@/app/api/requests';
import { usePagedList } from '@/app/components/lists';
import type { ListingSource, LocationInput, WhereInput } from '@/app/domain';

export interface MatchedListingsParams {
  where: WhereInput;
  category: number;
  districtId?: number | null;
  location?: LocationInput | null;
  listingTypes?: ListingSource;
}

export const choices = [
  { query: { refresh: 'desc' }, value: 0, label: 'sort_latest' },
  { query: { price: 'asc' }, value: 1, label: 'sort_price' },
  { query: { distance: 'asc' }, value: 2, label: 'sort_nearest' },
] as const;

/**
 * Fetches the listings that match a property request. Also returns the sort order and a function to change
 * it.
 */
export function useFetchOrderList({
  where,
  category,
  districtId,
  location,
  listingTypes,
}: MatchedListingsParams) {
  const [sort, setSort] = useState<(typeof choices)[number]>(choices[0]);
  const listing = usePagedList({
    queryKey: ['getOrdersListings', where, sort.value, category, districtId, listingTypes, location],
    notLoaded: 'listings_not_loaded',
    fetchPage: (from?: number) =>
      getOrdersListings({
        where,
        sort: sort.query,
        category: category > 0 ? { eq: category } : { inar: getIdsForGroup(category) },
        districtId,
        listingTypes,
        from,
      }),
    listKey: 'listings',
    idKey: 'id',
    nextCursor: ({ total }, { rows }) => (total > rows ? rows : undefined),
  });
  return { sort, setSort, listing };
}
