/** @jest-environment node */
import { defaultRegion } from '@/app/core/config';
import { calculatePolygon } from '@/app/core/helpers';
import { CATEGORY_ALL_FOR_RENT } from '@/app/domain';
import { search } from '../search';
import { World } from '../world';
import { distanceKm, findDistrict } from './places';

// In degrees, a price on the map that opens on a small phone, without its border.
const WIDTH = 0.056;
const HEIGHT = 0.0215;

test('the first map covers hardly a price, and its homes lie in the districts that they name', () => {
  const where = { category: { eq: CATEGORY_ALL_FOR_RENT } };
  const polygon = calculatePolygon(defaultRegion);
  const found = search(new World().listings.values(), { where, polygon, premium: true });
  const shown = [...found.featured, ...found.listings].slice(0, 50);

  const covered = shown.filter(({ location: { lat, lng } }, index) =>
    shown
      .slice(index + 1)
      .some(({ location }) => Math.abs(lat - location.lat) < HEIGHT && Math.abs(lng - location.lng) < WIDTH),
  );
  expect(shown).toHaveLength(50);
  expect(covered.length).toBeLessThanOrEqual(2);
  for (const { location, district_id } of shown) {
    const district = findDistrict(district_id);
    expect(district && distanceKm(district.position, location)).toBeLessThan(3.5);
  }
});
