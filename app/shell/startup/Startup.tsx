import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useCategories } from '@/app/api/categories';
import { refetchRequired } from '@/app/api/requiredQuery';
import { captureException } from '@/app/core/crashReporting';
import { afterPaint } from '@/app/core/idle';
import { useCurrentScreen } from '@/app/core/navigation';
import { getFromStorage, type StorageKey } from '@/app/core/storage';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import {
  useFetchAreaPriceStats,
  useFetchLastFilter,
  useFetchLastRegion,
  useFetchListing,
  useFetchProjects,
  useFetchServices,
  useFetchStats,
} from '@/app/screens/Search';
import {
  favoritesKey,
  fetchFavorite,
  fetchOpenedAds,
  followedKey,
  openedKey,
  setFollowedSimilarListings,
  setIsAppReady,
  useCurrentLocation,
  useFetchMsgCount,
} from '@/app/state';
import { useTrackCurrentScreen } from '../navigation/useTrackCurrentScreen';
import { Network } from './Network';
import { Notification } from './Notification';
import { setupGlobalState, setupTrivialConfig } from './setup';
import { useDraftAtCamera } from './useDraftAtCamera';
import { useFetchCities } from './useFetchCities';
import { useLinking } from './useLinking';

// Read without a connection too.
const useStored = <Value,>(key: StorageKey<Value>) =>
  useQuery({
    queryKey: [key.name],
    queryFn: () => getFromStorage(key),
    networkMode: 'always',
  });

function useStoredListings() {
  const dispatch = useAppDispatch();
  const { data: favorite } = useStored(favoritesKey);
  const { data: opened } = useStored(openedKey);
  const { data: listings } = useStored(followedKey);

  useEffect(() => {
    if (favorite) dispatch(fetchFavorite({ favorite }));
  }, [favorite, dispatch]);
  useEffect(() => {
    if (opened) dispatch(fetchOpenedAds({ opened }));
  }, [opened, dispatch]);
  useEffect(() => {
    if (listings) dispatch(setFollowedSimilarListings({ listings }));
  }, [listings, dispatch]);
}

// What did not load at the start may be needed by any next step: another screen, another search.
function useMissing() {
  const screen = useCurrentScreen();
  const isSearching = useAppSelector((state) => state.general.isLoading);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the steps themselves are not read
  useEffect(() => {
    refetchRequired();
  }, [screen, isSearching]);
}

/**
 * Has no view of its own: keeps the store in step with the search, the user and the current
 * screen for as long as the app runs.
 */
export function Startup() {
  const dispatch = useAppDispatch();
  useTrackCurrentScreen();
  useFetchLastFilter();
  const { refetchCount } = useFetchMsgCount();
  const { refetch: reloadRegion } = useFetchLastRegion();
  useCategories();
  useFetchServices();
  useFetchStats();
  useFetchAreaPriceStats();
  useFetchListing();
  useFetchProjects();
  useFetchCities();
  useMissing();
  useLinking();
  useDraftAtCamera();
  useCurrentLocation();
  useStoredListings();

  useEffect(() => {
    try {
      // Building the map holds up everything: the splash is seen and the first search is on
      // its way before.
      afterPaint().then(() => dispatch(setIsAppReady()));
      setupTrivialConfig();
      setupGlobalState();
    } catch (error) {
      captureException(error);
    }
  }, [dispatch]);

  return (
    <>
      <Notification refetchCount={refetchCount} />
      <Network reloadRegion={reloadRegion} />
    </>
  );
}
