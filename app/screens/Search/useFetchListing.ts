import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { fetchListing } from '@/app/api/listing';
import { formatAnalyticsDate, getCategoryForAnalytics, logUserAction } from '@/app/core/analytics';
import { logSearchEvent } from '@/app/core/attribution';
import { runWhenIdle } from '@/app/core/idle';
import { currentScreen, type RouteName, useCurrentScreen } from '@/app/core/navigation';
import { getCurrentLocation } from '@/app/core/position';
import { queryClient } from '@/app/core/queryClient';
import { MutationFailedError } from '@/app/core/request';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import {
  appendListListing,
  defaultState,
  type FilterState,
  type MapMode,
  refreshListListing,
  setIsLoading,
  updateSort,
  useReportedListings,
} from '@/app/state';
import { buildCategoryCondition } from './buildCategoryCondition';
import { useClearPastStayDates } from './dailyRent/useClearPastStayDates';
import { getCityShownOnMap } from './getCityShownOnMap';
import { MAX_SEARCH_SPAN, useShouldFetch } from './useShouldFetch';

const MAX_CACHED_SEARCHES = 5;
const defaultSort = { sort: defaultState.sort };
const isSortedByDistance = ({ sort: { query } }: FilterState) => Boolean(query && 'distance' in query);

async function searchListings(filter: FilterState, screen: RouteName) {
  const isNearest = screen !== 'MapScreen' && isSortedByDistance(filter);
  if (isNearest && filter.from === 0 && !(await getCurrentLocation(true))) {
    // The listings can't be sorted by distance without a position, so the sort option is reset. The user has
    // already seen an error message.
    if (appStore.getState().filter.sort === filter.sort) appStore.dispatch(updateSort(defaultSort));
    throw new MutationFailedError("Can't sort by distance without a position");
  }
  const [category, city] = await Promise.all([
    buildCategoryCondition(filter.category),
    getCityShownOnMap(filter),
  ]);
  return { filter, ...(await fetchListing({ ...filter, city }, screen, { category })) };
}

// Runs the listing search, or only returns its state if `enabled` is false. The query key leaves out the map
// mode, the city, and the region. If a change to one of them affects the results, the category or the polygon
// also changes, and both are in the key.
function useListingSearch(enabled: boolean) {
  const filter = useAppSelector((state) => state.filter);
  const shouldFetch = useShouldFetch();
  const isOtherMode = filter.mapMode === 'user_searches' || filter.mapMode === 'projects';

  return useQuery({
    queryKey: [
      'fetchListing',
      filter.polygon,
      filter.filters,
      filter.from,
      filter.sort.query,
      filter.listingDays,
      filter.listingTypes,
      filter.keyword,
      filter.category,
      filter.dailyRentFilter,
      filter.published,
    ],
    queryFn: () => searchListings(filter, currentScreen()),
    // Refetches only failed searches after a reconnect. Refetching others would scroll the list to the top.
    refetchOnReconnect: ({ state }) => state.status === 'error',
    meta: { isFetchedOnce: true },
    enabled: enabled && shouldFetch && !isOtherMode,
  });
}

export function useListingSearchStatus() {
  const { data, isFetching, isError, isPaused, refetch } = useListingSearch(false);
  const isTooWide = useAppSelector(
    ({ filter: { region } }) => Number(region?.latitudeDelta) >= MAX_SEARCH_SPAN,
  );
  return {
    isFetching,
    isError,
    isPaused,
    hasResults: data !== undefined,
    isEmpty: data?.total === 0,
    /** True if the map shows an area that is too large to search. */
    isTooWide,
    searchAgain: refetch,
  };
}

function useTrackDailyRent() {
  const lastMode = useRef<MapMode>('for_rent');
  const lastDates = useRef('');

  return ({ mapMode, dailyRentFilter }: FilterState, propertyCategory?: string | null) => {
    const cameFromOther = lastMode.current === 'for_rent' || lastMode.current === 'for_sale';
    if (cameFromOther && mapMode === 'daily_rent') {
      logUserAction('open_daily_dates', { listing_type: 'daily', property_category: propertyCategory });
    }
    lastMode.current = mapMode;

    const { bookingCheckInTimestamp: start, bookingCheckOutTimestamp: end } = dailyRentFilter ?? {};
    const dates = `${start}-${end}`;
    if (!start || !end || dates === lastDates.current) return;
    lastDates.current = dates;
    logUserAction('set_daily_dates', {
      start_date: formatAnalyticsDate(start),
      end_date: formatAnalyticsDate(end),
      property_category: propertyCategory,
    });
  };
}

// Turns off sorting by distance on the map screen, because the nearest listings may lie outside the visible
// region.
function useResetDistanceSortOnMap() {
  const dispatch = useAppDispatch();
  const isOnMap = useCurrentScreen() === 'MapScreen';
  useEffect(() => {
    if (isOnMap && isSortedByDistance(appStore.getState().filter)) dispatch(updateSort(defaultSort));
  }, [isOnMap, dispatch]);
}

export function useFetchListing() {
  const dispatch = useAppDispatch();
  const { filterReportedListings } = useReportedListings();
  const logDailyRent = useTrackDailyRent();
  const { data, isFetching } = useListingSearch(true);
  useResetDistanceSortOnMap();
  useClearPastStayDates();

  const showResults = useEffectEvent((result: NonNullable<typeof data>) => {
    const { filter, featured, listings, projects, total, sovListings = [] } = result;
    const { mapMode } = appStore.getState().filter;
    const category = getCategoryForAnalytics(filter.category, mapMode);
    const promoted = new Set(sovListings.map(({ id }) => id));
    const isNotPromoted = ({ id }: { id: number }) => !promoted.has(id);
    const others = filterReportedListings(listings).filter(isNotPromoted);

    runWhenIdle(() => {
      logDailyRent({ ...filter, mapMode }, category?.ga_property_category);
      logSearchEvent(filter, total, listings, category);
    });

    if (filter.from > 0) dispatch(appendListListing({ listings: others, total }));
    else {
      dispatch(
        refreshListListing({
          listings: [...sovListings, ...featured.filter(isNotPromoted), ...others],
          projects,
          total,
          sovTotal: sovListings.length,
        }),
      );
    }
  });

  // Each movement of the map leaves a search in the cache. Only the latest ones are kept.
  useEffect(() => {
    if (!data) return;
    const cache = queryClient.getQueryCache();
    const inactiveSearches = cache.findAll({ queryKey: ['fetchListing'], type: 'inactive' });
    inactiveSearches.sort((first, second) => second.state.dataUpdatedAt - first.state.dataUpdatedAt);
    for (const query of inactiveSearches.slice(MAX_CACHED_SEARCHES)) cache.remove(query);
  }, [data]);

  // Show the results in an effect, not in `queryFn`, which doesn't run for results from the cache.
  useEffect(() => {
    if (data) showResults(data);
  }, [data]);

  // Store the latest results again after a change of the map mode has cleared them. If the search is still
  // the same, `data` doesn't change, so the effect above doesn't run.
  const isCleared = useAppSelector(({ listing }) => listing.total === 0 && listing.list.length === 0);
  const showClearedResults = useEffectEvent(() => {
    if (data?.total) showResults(data);
  });
  useEffect(() => {
    if (isCleared) showClearedResults();
  }, [isCleared]);

  useEffect(() => {
    dispatch(setIsLoading({ isLoading: isFetching }));
  }, [isFetching, dispatch]);
}
