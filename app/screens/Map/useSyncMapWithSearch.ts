import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { MapRegion } from '@/app/core/config';
import { centerOf, createRegionShowingBounds } from '@/app/core/helpers';
import { useGetIsCurrentScreen } from '@/app/core/navigation';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { KSA_NORTH_EAST_COORDINATE, KSA_SOUTH_WEST_COORDINATE, type LocationInput } from '@/app/domain';
import { useChangeRegion } from '@/app/screens/Search';
import { type FilterState, placeFollowed, updateGoToLocation, updateRegion } from '@/app/state';
import {
  type EdgePadding,
  getCameraForRegion,
  getVisibleRegion,
  isSameRegion,
  type MapViewHandle,
} from '@/platform/map';

export const CITY_ZOOM = 0.3;
export const DIRECTION_ZOOM = 0.11;
export const DISTRICT_ZOOM = 0.03;

type Bounds = { northEast?: LocationInput; southWest?: LocationInput } | null;

function createRegionAroundBounds(
  bounds: Bounds | undefined,
  span: number,
  showsWholeArea = false,
): MapRegion | undefined {
  if (!bounds?.northEast || !bounds.southWest) return undefined;
  const { northEast, southWest } = bounds;
  if (showsWholeArea) return createRegionShowingBounds({ northEast, southWest }, span);
  const center = centerOf([northEast, southWest]);
  return center && { latitude: center.lat, longitude: center.lng, latitudeDelta: span, longitudeDelta: span };
}

// Returns the region around the smallest place that the user chose: the district, the direction (a part of
// the city), or the city. Returns undefined for places without bounds: these were looked up from the map's
// position, so the map already shows them.
function getRegionOfChosenPlace(
  { city, direction, districtInfo }: FilterState,
  cities: { city_id: number; bounds?: Bounds }[],
) {
  if (districtInfo.district_id) return createRegionAroundBounds(districtInfo.bounds, DISTRICT_ZOOM, true);
  if (direction.direction_id) return createRegionAroundBounds(direction.bounds, DIRECTION_ZOOM);
  const cityRecord = cities.find(({ city_id }) => city_id === city.city_id);
  return createRegionAroundBounds(city.bounds ?? cityRecord?.bounds, CITY_ZOOM);
}

// Calculates the region that the map will show after an animation. This region is larger than the requested
// region, because the screen has other proportions. Searching the final region immediately avoids a second
// search when the animation ends.
function useFinalRegion(padding: EdgePadding) {
  const size = useRef<{ width: number; height: number }>(null);

  const onLayout = useCallback(
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      const { width, height } = layout;
      // Keeps the last size: the layout is 0 while another screen covers the map.
      if (width && height) size.current = { width, height: height - padding.top - padding.bottom };
    },
    [padding],
  );
  const getFinalRegion = useCallback(
    (region: MapRegion) =>
      size.current ? getVisibleRegion(getCameraForRegion(region, size.current), size.current) : region,
    [],
  );
  return { onLayout, getFinalRegion };
}

// Moves this map when the user returns to it, if the searched region has changed meanwhile, for example on
// another screen's map. Otherwise the map must not move, because moving closes the open callout.
function useSyncedRegion(map: RefObject<MapViewHandle | null>) {
  // The searched region when the user left this map. When the user returns, the map moves only if the
  // searched region has changed. If the app moves this map while another screen covers it, this ref becomes
  // null, so that the map always moves to the searched region when the user returns.
  const regionOnLeave = useRef(appStore.getState().filter.region);

  useFocusEffect(
    useCallback(() => {
      const { region } = appStore.getState().filter;
      if (region && !isSameRegion(region, regionOnLeave.current)) map.current?.animateToRegion(region, 0);
      return () => {
        regionOnLeave.current = appStore.getState().filter.region;
      };
    }, [map]),
  );
  return useCallback(
    (region: MapRegion, duration?: number) => {
      regionOnLeave.current = null;
      map.current?.animateToRegion(region, duration);
    },
    [map],
  );
}

interface MoveOptions {
  duration?: number;
  /**
   * Keeps the city, direction (a part of the city), and district that the user chose for the search. By
   * default, the search changes to the place at the map's new center.
   */
  keepsPlace?: boolean;
  /** Keeps `filter.location`, the place name that the user searched for. By default, the name is cleared. */
  keepsLocation?: boolean;
}

export function useSyncMapWithSearch(map: RefObject<MapViewHandle | null>, padding: EdgePadding) {
  const dispatch = useAppDispatch();
  const { onRegionChangeComplete, changePolygon } = useChangeRegion();
  const isCurrentScreen = useGetIsCurrentScreen();
  const filter = useAppSelector((state) => state.filter);
  const cities = useAppSelector((state) => state.general.cities);
  const goToLocation = useAppSelector((state) => state.general.goToLocation);
  const { onLayout, getFinalRegion } = useFinalRegion(padding);
  const animateToRegion = useSyncedRegion(map);

  const flyTo = useCallback(
    (region: MapRegion, { duration, keepsPlace, keepsLocation }: MoveOptions = {}) => {
      const finalRegion = getFinalRegion(region);
      animateToRegion(region, duration);
      dispatch(updateRegion({ region: finalRegion, keepsLocation }));
      changePolygon(finalRegion, keepsPlace);
    },
    [animateToRegion, dispatch, getFinalRegion, changePolygon],
  );

  // Looks up the city of the searched region if the city is missing. Signing out clears the city but keeps
  // the region.
  useEffect(() => {
    const { region, city } = appStore.getState().filter;
    if (region && !city.city_id) changePolygon(region);
  }, [changePolygon]);

  useEffect(() => {
    if (filter.placeChoice === filter.followedChoice) return;
    // If the user searched for the place by name, the filter already contains the region of the place. If the
    // user chose the place from a list, the filter still contains the previous region, so get the new one.
    const isSearchedByName = Boolean(filter.location);
    const region = isSearchedByName ? filter.region : getRegionOfChosenPlace(filter, cities);
    if (region) flyTo(region, { keepsPlace: !isSearchedByName, keepsLocation: isSearchedByName });
    dispatch(placeFollowed());
  }, [filter, cities, dispatch, flyTo]);

  useEffect(() => {
    if (!goToLocation) return;
    dispatch(updateGoToLocation({ goToLocation: null }));
    animateToRegion(goToLocation, 1000);
    // `isGesture` makes the search look up the place at the new region, as after a user's gesture.
    onRegionChangeComplete(getFinalRegion(goToLocation), { isGesture: true });
  });

  const keepInCountry = () =>
    map.current?.setMapBoundaries(KSA_NORTH_EAST_COORDINATE, KSA_SOUTH_WEST_COORDINATE);

  return {
    onRegionChangeComplete(...move: Parameters<typeof onRegionChangeComplete>) {
      const [region, details] = move;
      // A map that is covered by another screen may report an old region late. Ignore the old region, because
      // it would replace the region of the current search.
      const isRelevant = details?.isGesture || isSameRegion(region, appStore.getState().filter.region);
      if (isRelevant || isCurrentScreen()) onRegionChangeComplete(...move);
    },
    keepInCountry,
    flyTo,
    onLayout,
  };
}
