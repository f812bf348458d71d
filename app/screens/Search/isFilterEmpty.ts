import equal from 'fast-deep-equal';
import { defaultState, type FilterState, type Filters } from '@/app/state';

// `isFilterEmpty` ignores these fields, because the place and the category don't count as filters.
const ignoredFields = {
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

// A cleared filter stays in the filters: a choice as null, and a switch as false. Neither counts as a value.
const hasValue = (value: unknown) => value !== null && value !== undefined && value !== false;
const removeClearedFilters = (filters: Filters) =>
  Object.fromEntries(Object.entries(filters).filter(([, value]) => [value].flat().some(hasValue)));

const getComparedFields = (filter: FilterState) => ({
  ...filter,
  ...ignoredFields,
  filters: removeClearedFilters(filter.filters),
});

export const isFilterEmpty = (filter: FilterState) =>
  equal(getComparedFields(filter), getComparedFields(defaultState));
