import { type RefObject, useEffect } from 'react';
import { centerOf } from '@/app/core/helpers';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { KSA_NORTH_EAST_COORDINATE, KSA_SOUTH_WEST_COORDINATE, type LocationInput } from '@/app/domain';
import { useChangeRegion } from '@/app/screens/Search';
import { type FilterState, type Region, updateRegion } from '@/app/state';
import type { MapViewHandle } from '@/platform/map';

export const CITY_ZOOM = 0.3;
export const DIRECTION_ZOOM = 0.11;
export const DISTRICT_ZOOM = 0.03;

type Bounds = { northEast?: LocationInput; southWest?: LocationInput } | null;

// A direction with bounds wins over a district, a district over its city.
function chosenPlace(
  { city, direction, districtInfo }: FilterState,
  cities: { city_id: number; bounds?: Bounds }[],
) {
  if (direction.direction_id || districtInfo.district_id) {
    return direction.bounds
      ? { bounds: direction.bounds as Bounds, span: DIRECTION_ZOOM }
      : { bounds: districtInfo.bounds as Bounds, span: DISTRICT_ZOOM };
  }
  const known = cities.find(({ city_id }) => city_id === city.city_id);
  return { bounds: (city.bounds ?? known?.bounds) as Bounds, span: CITY_ZOOM };
}

function regionFor({ bounds, span }: ReturnType<typeof chosenPlace>): Region | undefined {
  if (!bounds?.northEast || !bounds.southWest) return undefined;
  const center = centerOf([bounds.northEast, bounds.southWest]);
  return center && { latitude: center.lat, longitude: center.lng, latitudeDelta: span, longitudeDelta: span };
}

// What the map has flown to already. A map that is drawn anew starts on the stored
// region and must not repeat an old flight.
let flownChoice = 0;
let flownTarget: Region | null = null;

export function useMapCamera(map: RefObject<MapViewHandle | null>) {
  const dispatch = useAppDispatch();
  const { onRegionChangeComplete } = useChangeRegion();
  const filter = useAppSelector((state) => state.filter);
  const cities = useAppSelector((state) => state.general.cities);
  const goToLocation = useAppSelector((state) => state.general.goToLocation);

  useEffect(() => {
    if (filter.placeChoice === flownChoice) return;
    // A place that was searched by its name has brought its own region.
    const region = filter.location ? filter.region : regionFor(chosenPlace(filter, cities));
    if (!region) return;
    flownChoice = filter.placeChoice;
    map.current?.animateToRegion(region);
    dispatch(updateRegion({ region, keepsLocation: true }));
  }, [filter, cities, dispatch, map]);

  useEffect(() => {
    if (!goToLocation || goToLocation === flownTarget) return;
    flownTarget = goToLocation;
    map.current?.animateToRegion(goToLocation, 1000);
    // Counts as a move of the user's, so that the place there is looked up.
    onRegionChangeComplete(goToLocation, { isGesture: true });
  });

  const keepInCountry = () =>
    map.current?.setMapBoundaries(KSA_NORTH_EAST_COORDINATE, KSA_SOUTH_WEST_COORDINATE);

  return { onRegionChangeComplete, keepInCountry };
}
