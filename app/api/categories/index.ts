export {
  knownBookingDefinitions,
  loadBookingCategoriesIds,
  useBookingCategories,
} from './useBookingCategories';
export {
  getIdsForGroup,
  getMapModeFromCategory,
  knownDefinitions,
  useCategories,
} from './useCategories';
export { useIsCategoryGone } from './useIsCategoryGone';
