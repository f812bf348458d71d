import type { PayloadAction } from '@reduxjs/toolkit';
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { fetchPlusStats, fetchStats } from '@/app/api/listing';
import { asList, centerOf } from '@/app/core/helpers';
import { useCurrentScreen } from '@/app/core/navigation';
import { getFromStorage } from '@/app/core/storage';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import type { ListingStats, LocationInput } from '@/app/domain';
import { favoritesKey, refreshMapServices, refreshPlusStats, refreshStats, useUser } from '@/app/state';
import { fetchServices } from './operations';
import { hasPolygonHeight, useShouldFetch } from './useShouldFetch';

interface PriceSource {
  name: string;
  fetchPrices: (place: { category: number; location: LocationInput }) => Promise<ListingStats | null>;
  refresh: (prices: ListingStats | null) => PayloadAction<object>;
  isEnabled?: boolean;
}

// Fetches average prices of the searched category around the center of the searched area.
function useFetchPrices({ name, fetchPrices, refresh, isEnabled = true }: PriceSource) {
  const dispatch = useAppDispatch();
  const screen = useCurrentScreen();
  const filter = useAppSelector((state) => state.filter);
  const shouldFetch = useShouldFetch();
  const { polygon, filters, from, sort, listingDays, listingTypes, keyword, category } = filter;

  const { data } = useQuery({
    queryKey: [name, polygon, filters, from, sort, listingDays, listingTypes, keyword, category, screen],
    queryFn: async () => {
      const location = centerOf(polygon ?? []);
      return location ? fetchPrices({ category, location }) : null;
    },
    enabled: isEnabled && shouldFetch && category > 0,
  });

  // Clears the prices when the category changes, so that they never appear under another category.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the category changes
  useEffect(() => {
    dispatch(refresh(null));
  }, [category, refresh, dispatch]);

  useEffect(() => {
    if (data !== undefined) dispatch(refresh(data));
  }, [data, refresh, dispatch]);
}

const halfYearPrices: PriceSource = {
  name: 'fetchStats',
  fetchPrices: fetchStats,
  refresh: (stats) => refreshStats({ stats }),
};

export const useFetchStats = () => useFetchPrices(halfYearPrices);

const quarterlyPrices: PriceSource = {
  name: 'fetchPlusStats',
  fetchPrices: (place) => {
    const { district_id } = appStore.getState().filter.districtInfo;
    return fetchPlusStats({ ...place, district_id });
  },
  refresh: (plusStats) => refreshPlusStats({ plusStats }),
};

/**
 * Fetches the average prices per quarter of the year, for signed-in users. Runs only for the first page of
 * the search results, because the prices are the same for all pages.
 */
export function useFetchAreaPriceStats() {
  const { user } = useUser();
  const isFirstPage = useAppSelector((state) => state.filter.from === 0);
  useFetchPrices({ ...quarterlyPrices, isEnabled: Boolean(user) && isFirstPage });
}

export function useFetchServices() {
  const dispatch = useAppDispatch();
  const isMapShown = useCurrentScreen() === 'MapScreen';
  const polygon = useAppSelector((state) => state.filter.polygon);

  const { data } = useQuery({
    queryKey: ['fetchServices', polygon],
    queryFn: async () => asList(polygon && (await fetchServices(polygon))),
    enabled: isMapShown && hasPolygonHeight(polygon),
  });

  useEffect(() => {
    if (data) dispatch(refreshMapServices({ services: data }));
  }, [data, dispatch]);
}

export function useFetchFavoritesFromStorage() {
  const { data: favoritesIds, isLoading } = useQuery({
    queryKey: ['getFavIDsFromStorage'],
    networkMode: 'always',
    queryFn: () => getFromStorage(favoritesKey),
  });
  return { favoritesIds, isLoading };
}
