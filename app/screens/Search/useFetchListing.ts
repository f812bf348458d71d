import { queryOptions, useQuery } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { fetchListing } from '@/app/api/listing';
import { formatAnalyticsDate, getCategoryForAnalytics, logUserAction } from '@/app/core/analytics';
import { logSearchEvent } from '@/app/core/attribution';
import { whenIdle } from '@/app/core/idle';
import { currentScreen, type RouteName, useCurrentScreen } from '@/app/core/navigation';
import { getCurrentLocation } from '@/app/core/position';
import { queryClient } from '@/app/core/queryClient';
import { RefusedError } from '@/app/core/request';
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
import { categoryCondition } from './categoryCondition';
import { useDropPastStay } from './dailyRent/useDropPastStay';
import { searchedCity } from './searchedCity';
import { useShouldFetch, WIDEST_SEARCH } from './useShouldFetch';

const KEPT_SEARCHES = 5;
const noSort = { sort: defaultState.sort };
const isByDistance = ({ sort: { query } }: FilterState) => Boolean(query && 'distance' in query);

async function search(filter: FilterState, screen: RouteName) {
  const isNearest = screen !== 'MapScreen' && isByDistance(filter);
  if (isNearest && filter.from === 0 && !(await getCurrentLocation(true))) {
    // The user has been told. The rows keep the order that they have.
    if (appStore.getState().filter.sort === filter.sort) appStore.dispatch(updateSort(noSort));
    throw new RefusedError('Without a position nothing is near');
  }
  const [category, city] = await Promise.all([categoryCondition(filter.category), searchedCity(filter)]);
  return { filter, ...(await fetchListing({ ...filter, city }, screen, { category })) };
}

// The search itself, for the hook below and for lists that show its state. Mode,
// city and region are not in its key: they do not decide by themselves what is found.
function useListingSearch(enabled: boolean) {
  const filter = useAppSelector((state) => state.filter);
  const shouldFetch = useShouldFetch();
  const isOtherMode = filter.mapMode === 'user_searches' || filter.mapMode === 'projects';

  return useQuery({
    ...queryOptions({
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
      queryFn: () => search(filter, currentScreen()),
      // The rows would jump to their top.
      refetchOnReconnect: ({ state }) => state.status === 'error',
      meta: { isAskedOnce: true },
    }),
    enabled: enabled && shouldFetch && !isOtherMode,
  });
}

export function useSearchState() {
  const { data, isFetching, isError, isPaused, refetch } = useListingSearch(false);
  const isTooWide = useAppSelector(
    ({ filter: { region } }) => Number(region?.latitudeDelta) >= WIDEST_SEARCH,
  );
  return {
    isFetching,
    isError,
    isPaused,
    isAnswered: data !== undefined,
    isEmpty: data?.total === 0,
    /** The map shows a whole country, where nothing is searched. */
    isTooWide,
    searchAgain: refetch,
  };
}

function useDailyRentEvents() {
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

// What is near the device may lie far from the map, which gets its own search back.
function useMapsOwnSearch() {
  const dispatch = useAppDispatch();
  const isOnMap = useCurrentScreen() === 'MapScreen';
  useEffect(() => {
    if (isOnMap && isByDistance(appStore.getState().filter)) dispatch(updateSort(noSort));
  }, [isOnMap, dispatch]);
}

export function useFetchListing() {
  const dispatch = useAppDispatch();
  const { filterReportedListings } = useReportedListings();
  const logDailyRent = useDailyRentEvents();
  const { data, isFetching } = useListingSearch(true);
  useMapsOwnSearch();
  useDropPastStay();

  const show = (result: NonNullable<typeof data>) => {
    const { filter, featured, listings, projects, total, sovListings = [] } = result;
    const { mapMode } = appStore.getState().filter;
    const category = getCategoryForAnalytics(filter.category, mapMode);
    const promoted = new Set(sovListings.map(({ id }) => id));
    const isOther = ({ id }: { id: number }) => !promoted.has(id);
    const others = filterReportedListings(listings).filter(isOther);

    whenIdle(() => {
      logDailyRent({ ...filter, mapMode }, category?.ga_property_category);
      logSearchEvent(filter, total, listings, category);
    });

    if (filter.from > 0) dispatch(appendListListing({ listings: others, total }));
    else {
      dispatch(
        refreshListListing({
          listings: [...sovListings, ...featured.filter(isOther), ...others],
          projects,
          total,
          sovTotal: sovListings.length,
        }),
      );
    }
  };
  const latestShow = useRef(show);
  latestShow.current = show;

  // Each stop of a moved map leaves a search behind. The last few are enough to go back to.
  useEffect(() => {
    if (!data) return;
    const cache = queryClient.getQueryCache();
    const left = cache.findAll({ queryKey: ['fetchListing'], type: 'inactive' });
    left.sort((one, other) => other.state.dataUpdatedAt - one.state.dataUpdatedAt);
    for (const query of left.slice(KEPT_SEARCHES)) cache.remove(query);
  }, [data]);

  // The answer of the current key alone arrives here, also when it comes from the
  // cache because an earlier search was taken up again.
  useEffect(() => {
    if (data) latestShow.current(data);
  }, [data]);

  // A new mode empties the results. When it searches for the same as before, no new answer
  // will come to fill them.
  const isCleared = useAppSelector(({ listing }) => listing.total === 0 && listing.list.length === 0);
  const answer = useRef(data);
  answer.current = data;
  useEffect(() => {
    if (isCleared && answer.current?.total) latestShow.current(answer.current);
  }, [isCleared]);

  useEffect(() => {
    dispatch(setIsLoading({ isLoading: isFetching }));
  }, [isFetching, dispatch]);
}
