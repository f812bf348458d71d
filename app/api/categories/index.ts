export {
  getCachedBookingCategories,
  loadBookingCategoryIds,
  useBookingCategories,
} from './useBookingCategories';
export {
  getCachedCategories,
  getIdsForGroup,
  getMapModeFromCategory,
  useCategories,
} from './useCategories';
export { useIsCategoryRemoved } from './useIsCategoryRemoved';
