import { useEffect } from 'react';
import { useCategories } from '@/app/api/categories';
import { refetchFailedRequiredQueries } from '@/app/api/requiredQuery';
import { waitForPaint } from '@/app/core/idle';
import { useCurrentScreen } from '@/app/core/navigation';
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
import { setIsAppReady, useCurrentLocation, useFetchMsgCount } from '@/app/state';
import { useTrackCurrentScreen } from '../navigation/useTrackCurrentScreen';
import { Network } from './Network';
import { Notification } from './Notification';
import { setupGlobalState, setupTrivialConfig } from './setup';
import { useFetchCities } from './useFetchCities';
import { useLinking } from './useLinking';
import { useReopenDraft } from './useReopenDraft';

// Retries required data that failed to load, whenever the screen changes or a search starts or ends.
function useRetryRequiredData() {
  const screen = useCurrentScreen();
  const isSearching = useAppSelector((state) => state.general.isLoading);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `screen` and `isSearching` only trigger the effect
  useEffect(() => {
    refetchFailedRequiredQueries();
  }, [screen, isSearching]);
}

/**
 * Keeps the Redux store up to date with the search, the user, and the current screen while the app runs.
 * Shows nothing on the screen.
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
  useRetryRequiredData();
  useLinking();
  useReopenDraft();
  useCurrentLocation();

  useEffect(() => {
    // Creating the map blocks the JavaScript thread. Wait until the splash screen is visible and the first
    // search has been sent.
    waitForPaint().then(() => dispatch(setIsAppReady()));
    setupTrivialConfig();
    setupGlobalState();
  }, [dispatch]);

  return (
    <>
      <Notification refetchCount={refetchCount} />
      <Network reloadMapRegion={reloadRegion} />
    </>
  );
}
