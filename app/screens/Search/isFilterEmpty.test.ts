import { defaultState, type FilterState } from '@/app/state';
import { isFilterEmpty } from './isFilterEmpty';

test.each<[string, Partial<FilterState>, boolean]>([
  ['another category in another place', { category: 3, district: 'النرجس', placeChoice: 2 }, true],
  ['a number of rooms', { filters: { beds: 2 } }, false],
  ['fields that were cleared again', { filters: { beds: null, pool: false, price: [null, null] } }, true],
  ['homes for sale', { mapMode: 'for_sale' }, false],
])('checks whether the filter is empty with %s', (_, changes, isEmpty) => {
  expect(isFilterEmpty({ ...defaultState, ...changes })).toBe(isEmpty);
});
