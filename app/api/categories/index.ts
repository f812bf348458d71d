export { useBookingCategories } from './useBookingCategories';
export { getMapModeFromCategory, useCategories } from './useCategories';
