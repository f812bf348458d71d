import { defaultState, type FilterState, type Filters } from '@/app/state';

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

// A choice that was taken back stays in the filters as null, a switch as false.
const isChosen = (value: unknown) => value !== null && value !== undefined && value !== false;
const inForce = (filters: Filters) =>
  Object.fromEntries(Object.entries(filters).filter(([, value]) => [value].flat().some(isChosen)));

const restrictions = (filter: FilterState) => {
  const fields = { ...filter, ...place, filters: inForce(filter.filters) };
  return JSON.stringify(Object.fromEntries(Object.entries(fields).sort(([a], [b]) => (a < b ? -1 : 1))));
};

export const isFilterEmpty = (filter: FilterState) => restrictions(filter) === restrictions(defaultState);
