/** @jest-environment node */
import { defaultRegion } from '@/app/core/config';
import { calculatePolygon, centerOf } from '@/app/core/helpers';
import { CATEGORY_ALL_FOR_RENT, CATEGORY_ALL_FOR_SALE } from '@/app/domain';
import { search } from '../search';
import { World } from '../world';
import { boundsAround, distanceKm, findCity, findDistrict } from './places';

// Of the map's width, a price on a small phone, without its border.
const WIDTH = 0.153;
const HEIGHT = 0.0586;

const listings = [...new World().listings.values()];

/** As a small phone shows a chosen city. */
function regionOf(id: number) {
  const city = findCity(id);
  const { northEast, southWest } = boundsAround(city ? [city, ...city.districts] : []);
  const { lat: latitude, lng: longitude } = centerOf([northEast, southWest]) ?? { lat: 0, lng: 0 };
  return { latitude, longitude, latitudeDelta: 0.48, longitudeDelta: 0.3 };
}

test.each([
  ['the first map', defaultRegion, CATEGORY_ALL_FOR_RENT, 2],
  ['Jeddah, for rent', regionOf(66), CATEGORY_ALL_FOR_RENT, 12],
  ['Jeddah, for sale', regionOf(66), CATEGORY_ALL_FOR_SALE, 12],
  ['Mecca, for rent', regionOf(94), CATEGORY_ALL_FOR_RENT, 12],
  ['Mecca, for sale', regionOf(94), CATEGORY_ALL_FOR_SALE, 12],
])('%s: few prices are covered, and the homes lie in the districts that they name', (_, region, eq, most) => {
  const where = { category: { eq } };
  const found = search(listings, { where, polygon: calculatePolygon(region), premium: true });
  const shown = [...found.featured, ...found.listings].slice(0, 50);

  const [width, height] = [WIDTH * region.longitudeDelta, HEIGHT * region.longitudeDelta];
  const covered = shown.filter(({ location: { lat, lng } }, index) =>
    shown
      .slice(index + 1)
      .some(({ location }) => Math.abs(lat - location.lat) < height && Math.abs(lng - location.lng) < width),
  );
  expect(shown).toHaveLength(50);
  expect(covered.length).toBeLessThanOrEqual(most);
  for (const { location, district_id } of shown) {
    const district = findDistrict(district_id);
    expect(district && distanceKm(district.position, location)).toBeLessThan(3.5);
  }
});
