/*
 * Answers queries for cities, directions and districts with names, paths, listing counts and map
 * bounds. The three list queries tally the world's listings afresh on each request, then look up
 * each place in that tally by a key such as `city/7`. The places themselves come from the fixed
 * data in `market/places`, so only the counts depend on the world.
 */
import type { Resolvers } from '@/contract/generated/server';
import { cities, findCity, findDistrict, getBounds, getDirectionNames } from '../market/places';
import { createListingFilter } from '../search';
import type { World } from '../world';

/**
 * Goes through the listings once and returns a lookup function, so a query with many places
 * doesn't scan the listings for each one. A listing adds to its city, its district and, if it has
 * one, its direction. A key that was never added gives 0.
 */
function countListings(world: World) {
  const counts = new Map<string, number>();
  const add = (key: string) => counts.set(key, (counts.get(key) ?? 0) + 1);
  // No search conditions are passed, so the filter's own defaults decide which listings count.
  const matchesSearch = createListingFilter(undefined);
  for (const listing of world.listings.values()) {
    if (!matchesSearch(listing)) continue;
    const { city_id, direction_id, district_id } = listing;
    add(`city/${city_id}`);
    if (direction_id) add(`direction/${direction_id}`);
    add(`district/${district_id}`);
  }
  return (key: string) => counts.get(key) ?? 0;
}

const createPlaceFields = ({ ar, en }: { ar: string; en: string }, path: string) => ({
  name: ar,
  name_en: en,
  title: ar,
  uri: path,
  path,
});

export const places: Resolvers = {
  WebQueries: {
    cities: (_, __, { world }) => {
      const count = countListings(world);
      return cities.map((city) => ({
        ...createPlaceFields(city, `/${city.ar}`),
        city_id: city.id,
        count: count(`city/${city.id}`),
        directions: city.directionIds.length > 0,
        bounds: getBounds([city, ...city.districts]),
      }));
    },
    // An unknown city gives an empty list, not an error. The bounds cover only the city's
    // districts that lie in the direction concerned.
    directions: (_, { city_id }, { world }) => {
      const city = findCity(city_id);
      const count = countListings(world);
      return (city?.directionIds ?? []).map((id) => ({
        ...createPlaceFields(getDirectionNames(id), `/${city?.ar}/${getDirectionNames(id).ar}`),
        direction_id: id,
        count: count(`direction/${id}`),
        bounds: getBounds(city?.districts.filter(({ directionId }) => directionId === id) ?? []),
      }));
    },
    // Without `direction_id`, the result holds the districts of the whole city.
    districts: (_, { city_id, direction_id }, { world }) => {
      const city = findCity(city_id);
      const count = countListings(world);
      return (city?.districts ?? [])
        .filter(({ directionId }) => !direction_id || directionId === direction_id)
        .map((district) => ({
          ...createPlaceFields(district, `/${city?.ar}/${district.ar}`),
          district_id: district.id,
          count: count(`district/${district.id}`),
        }));
    },
    districtBoundsInfo: (_, { district_id }) => {
      const district = findDistrict(district_id);
      if (!district) return null;
      const { id, cityId, ar, en } = district;
      return { district_id: id, city_id: cityId, name: ar, en_name: en, bounds: getBounds([district]) };
    },
  },
};
