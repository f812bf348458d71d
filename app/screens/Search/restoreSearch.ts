import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { getMapModeFromCategory, useIsCategoryRemoved } from '@/app/api/categories';
import { appConfig } from '@/app/core/config';
import { isDailyRentCategories } from '@/app/core/helpers';
import { getFromStorage } from '@/app/core/storage';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { AREA_REGION, CATEGORY_ALL_DAILY_RENT } from '@/app/domain';
import { categoryKey, filtersKey, resetSearch, searchRestored, updateRegion } from '@/app/state';
import { regionStorageKey, useChangePolygon } from './useChangeRegion';
import { MAX_SEARCH_SPAN } from './useShouldFetch';

let restoredFilter: Promise<void> | undefined;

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
  restoredFilter ??= restoreFilter();
  return restoredFilter;
}

export function useFetchLastFilter() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    restoreFilterOnce();
  }, []);

  const isCategoryGone = useIsCategoryRemoved(useAppSelector((state) => state.filter.category));
  useEffect(() => {
    if (isCategoryGone) dispatch(resetSearch());
  }, [isCategoryGone, dispatch]);
}

/**
 * Restores the map region of the last session. Waits for the stored filter, because the first search starts
 * as soon as the region is set.
 */
export function useFetchLastRegion(enabled = true) {
  const dispatch = useAppDispatch();
  const { changePolygon } = useChangePolygon();
  const { data, dataUpdatedAt, refetch } = useQuery({
    queryKey: ['fetchLastRegion'],
    queryFn: async () => {
      const [stored] = await Promise.all([getFromStorage(regionStorageKey), restoreFilterOnce()]);
      return stored.latitudeDelta > MAX_SEARCH_SPAN ? AREA_REGION : stored;
    },
    networkMode: 'always',
    meta: { isFetchedOnce: true },
    enabled,
  });

  useEffect(() => {
    if (!data || !dataUpdatedAt) return;
    // If the user has searched for a place by name, don't move the map away from this place. This effect also
    // runs when the connection returns, because `Network` then calls `refetch`.
    if (appStore.getState().filter.location) return;
    appConfig.map.lastRegion = data;
    dispatch(updateRegion({ region: data }));
    changePolygon(data);
  }, [data, dataUpdatedAt, dispatch, changePolygon]);

  return { refetch };
}
