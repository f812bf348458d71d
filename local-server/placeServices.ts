import type { ServerResponse } from 'node:http';
import { rateOf } from './answers/districts/ratings';
import { sendJson } from './http/answer';
import { isOnLand } from './market/land';
import { cities, directionNames, districts, findCity, nearest } from './market/places';
import type { World } from './world';

// The sea has no names. But the outline of the land is not so exact that a home at the shore could
// not lie outside it.
const reaches = { land: { district: 4, city: 40 }, sea: { district: 1, city: 0 } };

function geocode(world: World, lat: number, lng: number) {
  const point = { lat, lng };
  const reach = reaches[isOnLand(point) ? 'land' : 'sea'];
  const district = nearest(districts, point, reach.district);
  const city = findCity(district?.cityId) ?? nearest(cities, point, reach.city);
  if (!city) return {};
  const direction = directionNames(district?.directionId ?? 0);
  return {
    city_id: city.id,
    city: city.ar,
    city_en: city.en,
    city_has_directions: city.directionIds.length > 0,
    ...(district?.directionId && {
      direction_id: district.directionId,
      direction: direction.ar,
      direction_en: direction.en,
    }),
    ...(district && {
      district_id: district.id,
      district: district.ar,
      district_en: district.en,
      district_rate: rateOf(world, district.id),
    }),
  };
}

/** Reverse geocoding and mobile coverage. */
export function servePlaces(world: World, response: ServerResponse, { pathname, searchParams }: URL) {
  const isGeocode = pathname === '/geocode/api';
  if (!isGeocode && pathname !== '/stc-coverage/api') return false;
  const lat = Number(searchParams.get('lat') || Number.NaN);
  const lng = Number(searchParams.get('lng') || Number.NaN);
  if (Number.isNaN(lat + lng)) {
    sendJson(response, { errors: [{ message: '"lat" and "lng" are numbers' }] }, 400);
  } else if (isGeocode) sendJson(response, geocode(world, lat, lng));
  else {
    const isInCity = nearest(cities, { lat, lng }, 25) !== undefined;
    const isInDistrict = nearest(districts, { lat, lng }, 3) !== undefined;
    sendJson(response, { fourth_generation: isInCity, fifth_generation: isInDistrict, fiber: isInDistrict });
  }
  return true;
}
