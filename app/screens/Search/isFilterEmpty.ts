import { defaultState, type FilterState } from '@/app/state';

// Where is searched, and for which category, does not count as a restriction.
const place = {
  district: undefined,
  geoCode: undefined,
  polygon: undefined,
  region: undefined,
  stcData: undefined,
  category: undefined,
  city: undefined,
  direction: undefined,
  districtInfo: undefined,
  placeChoice: undefined,
  followedChoice: undefined,
};

const restrictions = (filter: FilterState) =>
  JSON.stringify(
    Object.fromEntries(Object.entries({ ...filter, ...place }).sort(([a], [b]) => (a < b ? -1 : 1))),
  );

export const isFilterEmpty = (filter: FilterState) => restrictions(filter) === restrictions(defaultState);
