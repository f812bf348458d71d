import { useCallback, useEffect, useState } from 'react';
import { useGeoCode } from '@/app/components/places';
import { appConfig, defaultMapRegion, type MapRegion } from '@/app/core/config';
import { getDistanceBetween, isInsideSaudi, isRegionsClose, isValidRegion } from '@/app/core/helpers';
import { defineStorageKey, setInStorage } from '@/app/core/storage';
import { appStore, useAppDispatch } from '@/app/core/store';
import { AREA_REGION } from '@/app/domain';
import { closeCallout, updateGeoCode, updateRegion } from '@/app/state';
import { isSameRegion } from '@/platform/map';
import { MAX_SEARCH_SPAN } from './useShouldFetch';

// Accepts a stored region only if it has a size and lies in Saudi Arabia. Otherwise, the app would find no
// listings at every start.
const parseStoredRegion = (region: unknown) =>
  isValidRegion(region) &&
  Math.min(region.latitudeDelta, region.longitudeDelta) > 0 &&
  isInsideSaudi(region.latitude, region.longitude)
    ? region
    : undefined;
export const regionStorageKey = defineStorageKey('last_region', parseStoredRegion, defaultMapRegion);

const SAME_PLACE_DISTANCE = 100;

// Compares only the centers, because the zoom may differ slightly after an animation.
const isSameCenter = (region: MapRegion, current: MapRegion | null) =>
  current !== null && getDistanceBetween(region, current) < SAME_PLACE_DISTANCE;

interface VisitedRegion {
  region: MapRegion;
  /**
   * True if the user has chosen a city, a direction (a part of a city), or a district. The search then keeps
   * this choice, even if the map's center is in another place.
   */
  keepsPlace: boolean;
}

export function useChangePolygon() {
  const dispatch = useAppDispatch();
  const [visited, setVisited] = useState<VisitedRegion | null>(null);
  const { geoCode, stcCoverage, isLoading } = useGeoCode({ ...visited?.region, fetchStc: true });

  useEffect(() => {
    if (!visited || !geoCode) return;
    // Ignores the result if the map has moved to another place in the meantime.
    if (!isSameCenter(visited.region, appStore.getState().filter.region)) return;
    dispatch(updateGeoCode({ geoCode, stcCoverage, keepsPlace: visited.keepsPlace }));
  }, [visited, geoCode, stcCoverage, dispatch]);

  const changePolygon = useCallback(
    (region: MapRegion, keepsPlace = false) => setVisited({ region, keepsPlace }),
    [],
  );
  return { changePolygon, isGeoCodeLoading: isLoading };
}

interface MapHandle {
  animateToRegion: (region: MapRegion, duration?: number) => void;
}

export function useChangeRegion() {
  const dispatch = useAppDispatch();
  const { changePolygon } = useChangePolygon();

  const onRegionChangeComplete = (
    region: MapRegion,
    details?: { isGesture?: boolean },
    map?: MapHandle | null,
  ) => {
    const previous = appConfig.map.lastRegion;
    appConfig.map.lastRegion = region;
    // Search again only if the user moved the map or the region has really changed. When the app moves the
    // map, the search has already started together with the animation. A rounding error at the end of the
    // animation must not start another search.
    if (details?.isGesture || !isSameRegion(region, appStore.getState().filter.region)) {
      dispatch(updateRegion({ region, keepsLocation: !details?.isGesture }));
    }
    dispatch(closeCallout());
    setInStorage(regionStorageKey, region);

    // Continue only if the user has moved the map. The animation below moves the map too. Reacting to that
    // movement would start the animation again, in an endless loop.
    if (!details?.isGesture || isRegionsClose(previous, region)) return;
    if (region.latitudeDelta <= MAX_SEARCH_SPAN && isInsideSaudi(region.latitude, region.longitude)) {
      changePolygon(region);
      return;
    }
    map?.animateToRegion(AREA_REGION, 1000);
    setInStorage(regionStorageKey, AREA_REGION);
  };

  return { onRegionChangeComplete, changePolygon };
}
