/*
 * Answers two map lookups for a coordinate: which city and district it belongs to, and which
 * mobile coverage it has. Both validate the same query parameters and then search the sample
 * places by distance.
 */
import type { ServerResponse } from 'node:http';
import { sendJson } from './http/body';
import { isOnLand } from './market/land';
import { cities, districts, findCity, findNearest, getDirectionNames } from './market/places';
import { getDistrictRating } from './resolvers/districts/ratings';
import type { World } from './world';

// Search radius in km for the nearest district and city. Points at sea still search for a district, because
// the coastline is approximate and may exclude homes at the shore.
const searchRadii = { land: { district: 4, city: 40 }, sea: { district: 1, city: 0 } };

function geocode(world: World, lat: number, lng: number) {
  const point = { lat, lng };
  const radius = searchRadii[isOnLand(point) ? 'land' : 'sea'];
  const district = findNearest(districts, point, radius.district);
  // The district's own city wins over the nearest city, which may be a different one near a
  // border. At sea the city radius is 0, so in practice a city is found through a district.
  const city = findCity(district?.cityId) ?? findNearest(cities, point, radius.city);
  if (!city) return {};
  const direction = getDirectionNames(district?.directionId ?? 0);
  // Spreading an undefined value adds nothing, so the direction and district fields are absent
  // rather than null when there is no match.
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
      district_rate: getDistrictRating(world, district.id),
    }),
  };
}

/** Serves reverse geocoding and mobile coverage. Returns false for other paths. */
export function serveGeocodingAndCoverage(
  world: World,
  response: ServerResponse,
  { pathname, searchParams }: URL,
) {
  const isGeocode = pathname === '/geocode/api';
  if (!isGeocode && pathname !== '/stc-coverage/api') return false;
  // `Number` turns both null and an empty string into 0, a valid coordinate. The fallback makes
  // missing values NaN, so they get the 400 response.
  const lat = Number(searchParams.get('lat') || Number.NaN);
  const lng = Number(searchParams.get('lng') || Number.NaN);
  // The sum is NaN as soon as one of the two is.
  if (Number.isNaN(lat + lng)) {
    sendJson(response, { errors: [{ message: '"lat" and "lng" are numbers' }] }, 400);
  } else if (isGeocode) sendJson(response, geocode(world, lat, lng));
  else {
    const isInCity = findNearest(cities, { lat, lng }, 25) !== undefined;
    const isInDistrict = findNearest(districts, { lat, lng }, 3) !== undefined;
    sendJson(response, { fourth_generation: isInCity, fifth_generation: isInDistrict, fiber: isInDistrict });
  }
  // Also true after an error response, because the request has been answered.
  return true;
}
