import type { ElasticListing } from '@/app/domain';
import { FEATURED_STRIP, ordinaryRows, PROJECTS_STRIP, toDisplayEntries } from './displayEntries';

const listings = (...ids: number[]) => ids.map((id) => ({ id }) as ElasticListing);

test('several promoted listings leave the rows for the strip, a single one stays', () => {
  const list = listings(1, 2, 3);
  expect(ordinaryRows(list, 2)).toEqual(listings(3));
  expect(ordinaryRows(list, 1)).toEqual(list);
  expect(toDisplayEntries(listings(3), { hasFeatured: true }).map(({ key }) => key)).toEqual([
    FEATURED_STRIP,
    '3',
  ]);
});

test('a listing that comes twice has two rows with keys of their own', () => {
  const keys = toDisplayEntries(listings(1, 2, 1)).map(({ key }) => key);
  expect(new Set(keys).size).toBe(3);
});

test('projects stand behind the fifth listing, or at the end of a shorter list', () => {
  const placeIn = (...ids: number[]) =>
    toDisplayEntries(listings(...ids), { hasFeatured: true, hasProjects: true }).findIndex(
      ({ key }) => key === PROJECTS_STRIP,
    );
  expect([placeIn(1, 2, 3, 4, 5, 6, 7), placeIn(1, 2)]).toEqual([6, 3]);
});
