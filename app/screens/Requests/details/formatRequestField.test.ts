import type { UserSearch } from '@/app/api/requests';
import { searchFields } from '@/app/domain';
import { formatRequestField } from './formatRequestField';

test.each<[string, Partial<UserSearch>, string | undefined]>([
  ['beds', { beds: 6 }, '6+'],
  ['beds', { beds: null }, undefined],
  ['rent_period', { rent_period: 3 }, 'سنوي'],
  ['street_direction', { street_direction: 1 }, 'شمال'],
  ['pool', { pool: 1 }, 'يوجد'],
  ['pool', {}, undefined],
  ['price', { price_gte: 500000 }, '500,000 - '],
  ['area', { area_gte: 1000, area_lte: 2000 }, '1000 - 2000'],
  ['area', { area_lte: 0 }, undefined],
])('shows the field %s of %j as %s', (key, request, text) => {
  const field = searchFields.find((searchField) => searchField.key === key);
  expect(field && formatRequestField(field, request as UserSearch)).toBe(text);
});
