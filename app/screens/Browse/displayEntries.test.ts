import type { ElasticListing } from '@/app/domain';
import { FEATURED_STRIP, ordinaryRows, toDisplayEntries } from './displayEntries';

const listings = (...ids: number[]) => ids.map((id) => ({ id }) as ElasticListing);

test('several promoted listings leave the rows for the strip, a single one stays', () => {
  const list = listings(1, 2, 3);
  expect(ordinaryRows(list, 2)).toEqual(listings(3));
  expect(ordinaryRows(list, 1)).toEqual(list);
  expect(toDisplayEntries(listings(3), true).map(({ key }) => key)).toEqual([FEATURED_STRIP, '3']);
});

test('a listing that comes twice has two rows with keys of their own', () => {
  const keys = toDisplayEntries(listings(1, 2, 1), false).map(({ key }) => key);
  expect(new Set(keys).size).toBe(3);
});
