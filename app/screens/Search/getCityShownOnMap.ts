import { geoCodeQuery } from '@/app/components/places';
import { queryClient } from '@/app/core/queryClient';
import { appStore } from '@/app/core/store';
import { undefinedOnTimeout } from '@/app/core/timeouts';
import { defaultState, type FilterState, getCityFromGeoCode } from '@/app/state';

/**
 * Returns the city to search in. This is the filter's city, unless the user has moved the map out of it. In
 * this case, looks up the city at the map's position, but keeps the filter's city if the lookup takes too
 * long.
 */
export async function getCityShownOnMap({ city, region }: FilterState) {
  if (!region || city.city_id === defaultState.city.city_id) return city;
  const { latitude, longitude } = region;
  const bounds = appStore.getState().general.cities.find(({ city_id }) => city_id === city.city_id)?.bounds;
  const isInside =
    bounds &&
    latitude > bounds.southWest.lat &&
    latitude < bounds.northEast.lat &&
    longitude > bounds.southWest.lng &&
    longitude < bounds.northEast.lng;
  if (isInside) return city;
  const place = await undefinedOnTimeout(
    queryClient.ensureQueryData(geoCodeQuery({ latitude, longitude, fetchStc: true })),
  );
  return place?.geoCode ? getCityFromGeoCode(place.geoCode) : city;
}
