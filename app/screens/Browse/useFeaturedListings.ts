import { useState } from 'react';
import type { ListingPage } from '@/app/api/listing';
import { usePagedList } from '@/app/components/lists';
import { appStore } from '@/app/core/store';
import type { FilterState } from '@/app/state';
import { fetchSpecialOffers, fetchTodayAds } from './operations';

// The cursor of the next page is the number of distinct listings loaded so far.
const paging = {
  listKey: 'listings',
  idKey: 'id',
  nextCursor: ({ total }: ListingPage, { rows }: { rows: number }) => (rows < total ? rows : undefined),
} as const;

export function useFetchTodayListings() {
  // Starts with the city of the main search. Choosing a city here doesn't change the main search.
  const [city, setCity] = useState<FilterState['city']>(() => appStore.getState().filter.city);
  const [category, setCategory] = useState(0);
  const { city_id } = city;

  const list = usePagedList({
    queryKey: ['fetchTodayAds', city_id, category],
    notLoaded: 'listings_not_loaded',
    fetchPage: (from?: number) =>
      fetchTodayAds({
        city_id: { eq: city_id },
        category: category ? { eq: category } : undefined,
        from,
      }),
    ...paging,
  });
  return { list, city, setCity, category, setCategory };
}

export const useFetchSpecialOffers = () =>
  usePagedList({
    queryKey: ['fetchSpecialOffers'],
    notLoaded: 'listings_not_loaded',
    fetchPage: (from?: number) => fetchSpecialOffers({ from }),
    ...paging,
  });
