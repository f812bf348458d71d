import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { getMapModeFromCategory, useIsCategoryGone } from '@/app/api/categories';
import { appConfig } from '@/app/core/config';
import { isDailyRentCategories } from '@/app/core/helpers';
import { getFromStorage } from '@/app/core/storage';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { AREA_REGION, CATEGORY_ALL_DAILY_RENT } from '@/app/domain';
import { categoryKey, filtersKey, resetSearch, searchRestored, updateRegion } from '@/app/state';
import { regionKey, useChangePolygon } from './useChangeRegion';
import { WIDEST_SEARCH } from './useShouldFetch';

let restored: Promise<void> | undefined;

async function restoreFilter() {
  const [category, filters] = await Promise.all([getFromStorage(categoryKey), getFromStorage(filtersKey)]);
  const isDailyRent = category === CATEGORY_ALL_DAILY_RENT || isDailyRentCategories(category);
  appStore.dispatch(
    searchRestored({
      category,
      filters: filters ?? {},
      mapMode: isDailyRent ? 'daily_rent' : getMapModeFromCategory(category),
      dailyRentFilter: isDailyRent ? { availability: 1 } : undefined,
    }),
  );
}

function restoreFilterOnce() {
  restored ??= restoreFilter();
  return restored;
}

export function useFetchLastFilter() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    restoreFilterOnce();
  }, []);

  const isGone = useIsCategoryGone(useAppSelector((state) => state.filter.category));
  useEffect(() => {
    if (isGone) dispatch(resetSearch());
  }, [isGone, dispatch]);
}

/**
 * Puts the stored region back on the map. The first search starts with it, so it waits for the
 * stored filter.
 */
export function useFetchLastRegion(enabled = true) {
  const dispatch = useAppDispatch();
  const { changePolygon } = useChangePolygon();
  const { data, dataUpdatedAt, refetch } = useQuery({
    queryKey: ['fetchLastRegion'],
    queryFn: async () => {
      const [stored] = await Promise.all([getFromStorage(regionKey), restoreFilterOnce()]);
      return stored.latitudeDelta > WIDEST_SEARCH ? AREA_REGION : stored;
    },
    networkMode: 'always',
    meta: { isAskedOnce: true },
    enabled,
  });

  useEffect(() => {
    if (!data || !dataUpdatedAt) return;
    // Read again for a returned connection: a place that was searched by its name stays.
    if (appStore.getState().filter.location) return;
    appConfig.map.lastRegion = data;
    dispatch(updateRegion({ region: data }));
    changePolygon(data);
  }, [data, dataUpdatedAt, dispatch, changePolygon]);

  return { refetch };
}
