export { knownBookingDefinitions, useBookingCategories } from './useBookingCategories';
export { getMapModeFromCategory, knownDefinitions, useCategories } from './useCategories';
