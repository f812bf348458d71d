export type {
  City,
  Condition,
  Direction,
  District,
  DistrictBoundsInfo,
  PlaceBounds,
  PlacePrediction,
  WhereInput,
} from '@/contract/generated';
export { CATEGORIES_PLACEHOLDER, categoriesIds } from './categories/definitions';
export * from './categories/groups';
export type { CategoryFields } from './categories/types';
export * from './display/briefs';
export * from './display/details';
export * from './display/extendedDetails';
export { type DetailIcon, mapDailyRentExtendedFieldsToIcons, mapFieldsToSvgs } from './display/icons';
export * from './display/listingFields';
export { type RangeCheck, validateAreaRange, validatePriceRange } from './form/bounds';
export * from './form/fields';
export * from './form/listingInput';
export * from './helpers/records';
export * from './helpers/texts';
export * from './helpers/tourUrl';
export * from './helpers/validators';
export * from './places/regions';
export type * from './records/listing';
export * from './records/listingStatus';
export * from './records/rentPeriods';
export type * from './records/user';
export * from './search/conditions';
export {
  getSearchFields,
  isValidSearchValue,
  type SearchField,
  type SearchFieldKey,
  searchFields,
} from './search/fields';
