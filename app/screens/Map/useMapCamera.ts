import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { centerOf, regionWithWhole } from '@/app/core/helpers';
import { useIsCurrentScreen } from '@/app/core/navigation';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { KSA_NORTH_EAST_COORDINATE, KSA_SOUTH_WEST_COORDINATE, type LocationInput } from '@/app/domain';
import { useChangeRegion } from '@/app/screens/Search';
import { type FilterState, placeFollowed, type Region, updateRegion } from '@/app/state';
import { cameraFor, type EdgePadding, isSameRegion, type MapViewHandle, regionOf } from '@/platform/map';

export const CITY_ZOOM = 0.3;
export const DIRECTION_ZOOM = 0.11;
export const DISTRICT_ZOOM = 0.03;

type Bounds = { northEast?: LocationInput; southWest?: LocationInput } | null;

function regionAround(bounds: Bounds | undefined, span: number, isWhole = false): Region | undefined {
  if (!bounds?.northEast || !bounds.southWest) return undefined;
  const { northEast, southWest } = bounds;
  if (isWhole) return regionWithWhole({ northEast, southWest }, span);
  const center = centerOf([northEast, southWest]);
  return center && { latitude: center.lat, longitude: center.lng, latitudeDelta: span, longitudeDelta: span };
}

// Around the smallest place that was chosen. One that came from a look-up has no bounds: the
// map is there already.
function regionOfChoice(
  { city, direction, districtInfo }: FilterState,
  cities: { city_id: number; bounds?: Bounds }[],
) {
  if (districtInfo.district_id) return regionAround(districtInfo.bounds, DISTRICT_ZOOM, true);
  if (direction.direction_id) return regionAround(direction.bounds, DIRECTION_ZOOM);
  const known = cities.find(({ city_id }) => city_id === city.city_id);
  return regionAround(city.bounds ?? known?.bounds, CITY_ZOOM);
}

// What the map will show when it has come to a region: more than that, for the screen has
// another shape. Searched at once, it is all that one flight searches.
function useLanding(padding: EdgePadding) {
  const size = useRef<{ width: number; height: number }>(null);

  const onLayout = useCallback(
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      const { width, height } = layout;
      // A covered map measures nothing but keeps its size.
      if (width && height) size.current = { width, height: height - padding.top - padding.bottom };
    },
    [padding],
  );
  const landingOf = useCallback(
    (region: Region) => (size.current ? regionOf(cameraFor(region, size.current), size.current) : region),
    [],
  );
  return { onLayout, landingOf };
}

// Maps of other screens move the searched region too, and a covered map goes along with every
// flight. If neither has happened, nothing moves: that would close the card that the user comes
// back to.
function useSharedRegion(map: RefObject<MapViewHandle | null>) {
  // Where the user has left this map, until it flies.
  const left = useRef(appStore.getState().filter.region);

  useFocusEffect(
    useCallback(() => {
      const { region } = appStore.getState().filter;
      if (region && !isSameRegion(region, left.current)) map.current?.animateToRegion(region, 0);
      return () => {
        left.current = appStore.getState().filter.region;
      };
    }, [map]),
  );
  return useCallback(
    (region: Region, duration?: number) => {
      left.current = null;
      map.current?.animateToRegion(region, duration);
    },
    [map],
  );
}

// The last place that the map was sent to. A map that is drawn anew starts on the stored
// region and must not repeat an old flight.
let flownTarget: Region | null = null;

interface FlightOptions {
  duration?: number;
  /** The user has named the place, so its look-up may not name another one. */
  keepsPlace?: boolean;
  /** The name under which it was found stays too. */
  keepsLocation?: boolean;
}

export function useMapCamera(map: RefObject<MapViewHandle | null>, padding: EdgePadding) {
  const dispatch = useAppDispatch();
  const { onRegionChangeComplete, changePolygon } = useChangeRegion();
  const isCurrentScreen = useIsCurrentScreen();
  const filter = useAppSelector((state) => state.filter);
  const cities = useAppSelector((state) => state.general.cities);
  const goToLocation = useAppSelector((state) => state.general.goToLocation);
  const { onLayout, landingOf } = useLanding(padding);
  const flown = useRef(flownTarget);
  const animateToRegion = useSharedRegion(map);

  const flyTo = useCallback(
    (region: Region, { duration, keepsPlace, keepsLocation }: FlightOptions = {}) => {
      const landing = landingOf(region);
      animateToRegion(region, duration);
      dispatch(updateRegion({ region: landing, keepsLocation }));
      changePolygon(landing, keepsPlace);
    },
    [animateToRegion, dispatch, landingOf, changePolygon],
  );

  // The end of a login leaves the searched region, but not what was known of its place.
  useEffect(() => {
    const { region, city } = appStore.getState().filter;
    if (region && !city.city_id) changePolygon(region);
  }, [changePolygon]);

  useEffect(() => {
    if (filter.placeChoice === filter.followedChoice) return;
    // A place that was searched by its name has brought its own region.
    const isFound = Boolean(filter.location);
    const region = isFound ? filter.region : regionOfChoice(filter, cities);
    if (region) flyTo(region, { keepsPlace: !isFound, keepsLocation: isFound });
    dispatch(placeFollowed());
  }, [filter, cities, dispatch, flyTo]);

  useEffect(() => {
    if (!goToLocation || goToLocation === flown.current) return;
    flown.current = goToLocation;
    flownTarget = goToLocation;
    animateToRegion(goToLocation, 1000);
    // Counts as a move of the user's, so that the place there is looked up.
    onRegionChangeComplete(landingOf(goToLocation), { isGesture: true });
  });

  const keepInCountry = () =>
    map.current?.setMapBoundaries(KSA_NORTH_EAST_COORDINATE, KSA_SOUTH_WEST_COORDINATE);

  return {
    onRegionChangeComplete(...move: Parameters<typeof onRegionChangeComplete>) {
      const [region, details] = move;
      // Where a covered map ends its flight may not be searched any more.
      const isWanted = details?.isGesture || isSameRegion(region, appStore.getState().filter.region);
      if (isWanted || isCurrentScreen()) onRegionChangeComplete(...move);
    },
    keepInCountry,
    flyTo,
    onLayout,
  };
}
