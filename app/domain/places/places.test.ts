import { isInsideSaudi } from '@/app/core/helpers/regions';
import { districtGroups } from './districtNames';
import { citiesDistrictsDirections } from './placeNames';
import { AREA_REGION, regions } from './regions';

const { cities, districts, directions } = citiesDistrictsDirections;

test.each([
  [cities, 1, 'Abha'],
  [cities, 18, 'Dammam'],
  [cities, 21, 'Riyadh'],
  [cities, 66, 'Jeddah'],
  [cities, 94, 'Mecca'],
  [cities, 97, 'Yanbu'],
  [cities, 0, undefined],
  [districts, 2, 'Al-Asamlah'],
  [districts, 4, 'Al Andalus'],
  [districts, 4436, 'City Center'],
  [directions, 5, 'North of Jeddah'],
])('returns the English name of a place by id: case %#', (names, id, name) => {
  expect(names[id]).toBe(name);
});

test('every city has a name, and every district a unique id', () => {
  expect(Object.keys(cities)).toHaveLength(97);
  const ids = districtGroups.flatMap((group) => group.districts.map(([id]) => id));
  expect(new Set(ids).size).toBe(ids.length);
  expect(ids.filter((id) => id % 2 || id < 4 || id > 4434)).toEqual([]);
});

test('all regions are inside Saudi Arabia', () => {
  expect(regions).toHaveLength(15);
  expect(regions.filter(({ lat, lng }) => !isInsideSaudi(lat, lng))).toEqual([]);
  expect(isInsideSaudi(AREA_REGION.latitude, AREA_REGION.longitude)).toBe(true);
});
