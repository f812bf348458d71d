import { useCallback, useEffect, useState } from 'react';
import { useGeoCode } from '@/app/components/places';
import { appConfig, defaultRegion, type MapRegion } from '@/app/core/config';
import { getDistanceBetween, isInsideSaudi, isRegionsClose, isValidRegion } from '@/app/core/helpers';
import { setInStorage, storageKey } from '@/app/core/storage';
import { appStore, useAppDispatch } from '@/app/core/store';
import { AREA_REGION } from '@/app/domain';
import { closeCallout, updateGeoCode, updateRegion } from '@/app/state';
import { isSameRegion } from '@/platform/map';
import { WIDEST_SEARCH } from './useShouldFetch';

// Elsewhere, or on a map without a width, every start would find nothing.
const aRegion = (region: unknown) =>
  isValidRegion(region) &&
  Math.min(region.latitudeDelta, region.longitudeDelta) > 0 &&
  isInsideSaudi(region.latitude, region.longitude)
    ? region
    : undefined;
export const regionKey = storageKey('last_region', aRegion, defaultRegion);

const SAME_PLACE = 100;

// A flight may end a little closer or farther than it was asked for.
const isSameCenter = (region: MapRegion, current: MapRegion | null) =>
  current !== null && getDistanceBetween(region, current) < SAME_PLACE;

interface Visited {
  region: MapRegion;
  /** The user has chosen the place there by its name: only what is known about it is looked up. */
  keepsPlace: boolean;
}

export function useChangePolygon() {
  const dispatch = useAppDispatch();
  const [visited, setVisited] = useState<Visited | null>(null);
  const { geoCode, stcCoverage, isLoading } = useGeoCode({ ...visited?.region, fetchStc: true });

  useEffect(() => {
    if (!visited || !geoCode) return;
    // A place that the map has left since is of no interest any more.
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
    // The end of a flight is searched since its start: a rounding error is no new place.
    if (details?.isGesture || !isSameRegion(region, appStore.getState().filter.region)) {
      dispatch(updateRegion({ region, keepsLocation: !details?.isGesture }));
    }
    dispatch(closeCallout());
    setInStorage(regionKey, region);

    // Moves that the app made itself name no new place: reacting to them would
    // send the map flying in circles.
    if (!details?.isGesture || isRegionsClose(previous, region)) return;
    if (region.latitudeDelta <= WIDEST_SEARCH && isInsideSaudi(region.latitude, region.longitude)) {
      changePolygon(region);
      return;
    }
    map?.animateToRegion(AREA_REGION, 1000);
    setInStorage(regionKey, AREA_REGION);
  };

  return { onRegionChangeComplete, changePolygon };
}
