import { geoCodeQuery } from '@/app/components/places';
import { queryClient } from '@/app/core/queryClient';
import { appStore } from '@/app/core/store';
import { withTimeout } from '@/app/core/withTimeout';
import { cityOf, defaultState, type FilterState } from '@/app/state';

/**
 * The filter's city is that of the last look-up. Where the map has left it, the next look-up is
 * under way, and worth a moment to whoever needs the right one. The first search waits for none.
 */
export async function searchedCity({ city, region }: FilterState) {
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
  const found = await withTimeout(
    queryClient.ensureQueryData(geoCodeQuery({ latitude, longitude, fetchStc: true })),
  );
  return found?.geoCode ? cityOf(found.geoCode) : city;
}
