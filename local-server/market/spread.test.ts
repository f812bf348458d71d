/** @jest-environment node */
import { defaultMapRegion } from '@/app/core/config';
import { calculatePolygon, centerOf } from '@/app/core/helpers';
import { CATEGORY_ALL_FOR_RENT, CATEGORY_ALL_FOR_SALE } from '@/app/domain';
import { searchListings } from '../search';
import { World } from '../world';
import { findCity, findDistrict, getBounds, getDistanceKm } from './places';

// Size of a price marker on a small phone, relative to the map's width.
const WIDTH = 0.153;
const HEIGHT = 0.0586;

const listings = [...new World().listings.values()];

/** Returns the map region that a small phone shows for a city. */
function getCityRegion(id: number) {
  const city = findCity(id);
  const { northEast, southWest } = getBounds(city ? [city, ...city.districts] : []);
  const { lat: latitude, lng: longitude } = centerOf([northEast, southWest]) ?? { lat: 0, lng: 0 };
  return { latitude, longitude, latitudeDelta: 0.48, longitudeDelta: 0.3 };
}

// The last value is the number of overlapping prices that a case tolerates. It is higher for
// Jeddah and Mecca, where the prices are placed closer together.
test.each([
  ['the first map', defaultMapRegion, CATEGORY_ALL_FOR_RENT, 2],
  ['Jeddah, for rent', getCityRegion(66), CATEGORY_ALL_FOR_RENT, 12],
  ['Jeddah, for sale', getCityRegion(66), CATEGORY_ALL_FOR_SALE, 12],
  ['Mecca, for rent', getCityRegion(94), CATEGORY_ALL_FOR_RENT, 12],
  ['Mecca, for sale', getCityRegion(94), CATEGORY_ALL_FOR_SALE, 12],
])('%s: few prices overlap, and the homes are in the districts that they name', (_, region, eq, most) => {
  const where = { category: { eq } };
  const result = searchListings(listings, { where, polygon: calculatePolygon(region), premium: true });
  const shown = [...result.featured, ...result.listings].slice(0, 50);

  // A city region is 0.3 degrees wide, so a marker covers 0.0459 by 0.01758 degrees, slightly less
  // than a cell of saleGrid.
  const [width, height] = [WIDTH * region.longitudeDelta, HEIGHT * region.longitudeDelta];
  // Each price is compared only with those after it, so a pair counts once and three prices that
  // all overlap each other count as two.
  const covered = shown.filter(({ location: { lat, lng } }, index) =>
    shown
      .slice(index + 1)
      .some(({ location }) => Math.abs(lat - location.lat) < height && Math.abs(lng - location.lng) < width),
  );
  expect(shown).toHaveLength(50);
  expect(covered.length).toBeLessThanOrEqual(most);
  for (const { location, district_id } of shown) {
    const district = findDistrict(district_id);
    // Grid positions are less than 3 km from their district, and homes keep a fifth of their
    // original offset, hence the larger limit. An unknown district gives undefined, which fails
    // the check too.
    expect(district && getDistanceKm(district.position, location)).toBeLessThan(3.5);
  }
});
