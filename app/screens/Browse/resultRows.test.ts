import type { ElasticListing } from '@/app/domain';
import { buildResultRows, FEATURED_STRIP, PROJECTS_STRIP, removeListingsOfPromotedStrip } from './resultRows';

const listings = (...ids: number[]) => ids.map((id) => ({ id }) as ElasticListing);

test('moves several promoted listings into the strip, and keeps a single one as a row', () => {
  const list = listings(1, 2, 3);
  expect(removeListingsOfPromotedStrip(list, 2)).toEqual(listings(3));
  expect(removeListingsOfPromotedStrip(list, 1)).toEqual(list);
  expect(buildResultRows(listings(3), { hasFeatured: true }).map(({ key }) => key)).toEqual([
    FEATURED_STRIP,
    '3',
  ]);
});

test('gives the two rows of a repeated listing different keys', () => {
  const keys = buildResultRows(listings(1, 2, 1)).map(({ key }) => key);
  expect(new Set(keys).size).toBe(3);
});

test('puts projects after the fifth listing, or at the end of a shorter list', () => {
  const placeIn = (...ids: number[]) =>
    buildResultRows(listings(...ids), { hasFeatured: true, hasProjects: true }).findIndex(
      ({ key }) => key === PROJECTS_STRIP,
    );
  expect([placeIn(1, 2, 3, 4, 5, 6, 7), placeIn(1, 2)]).toEqual([6, 3]);
});
