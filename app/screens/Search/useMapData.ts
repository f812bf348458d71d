import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { fetchStats } from '@/app/api/listing';
import { asList, centerOf } from '@/app/core/helpers';
import { useCurrentScreen } from '@/app/core/navigation';
import { getFromStorage } from '@/app/core/storage';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { favoritesKey, refreshMapServices, refreshStats } from '@/app/state';
import { fetchServices } from './operations';
import { hasHeight, useShouldFetch } from './useShouldFetch';

export function useFetchStats() {
  const dispatch = useAppDispatch();
  const screen = useCurrentScreen();
  const filter = useAppSelector((state) => state.filter);
  const shouldFetch = useShouldFetch();
  const { polygon, filters, from, sort, listingDays, listingTypes, keyword, category } = filter;

  const { data } = useQuery({
    queryKey: [
      'fetchStats',
      polygon,
      filters,
      from,
      sort,
      listingDays,
      listingTypes,
      keyword,
      category,
      screen,
    ],
    queryFn: async () => {
      const location = centerOf(polygon ?? []);
      return location ? ((await fetchStats({ location, category })) ?? null) : null;
    },
    enabled: shouldFetch && category > 0,
  });

  useEffect(() => {
    if (data !== undefined) dispatch(refreshStats({ stats: data }));
  }, [data, dispatch]);
}

export function useFetchServices() {
  const dispatch = useAppDispatch();
  const isMapShown = useCurrentScreen() === 'MapScreen';
  const polygon = useAppSelector((state) => state.filter.polygon);

  const { data } = useQuery({
    queryKey: ['fetchServices', polygon],
    queryFn: async () => asList(polygon && (await fetchServices(polygon))),
    enabled: isMapShown && hasHeight(polygon),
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
