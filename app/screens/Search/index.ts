export { DailyRentBar } from './dailyRent/DailyRentBar';
export { isFilterEmpty } from './isFilterEmpty';
export { impressions } from './operations';
export { useFetchLastFilter, useFetchLastRegion } from './restoreSearch';
export {
  regionStorageKey,
  useChangePolygon,
  useChangeRegion,
} from './useChangeRegion';
export { useFetchListing, useListingSearchStatus } from './useFetchListing';
export { useFetchProjects } from './useFetchProjects';
export {
  useFetchAreaPriceStats,
  useFetchFavoritesFromStorage,
  useFetchServices,
  useFetchStats,
} from './useMapData';
export { MAX_SEARCH_SPAN } from './useShouldFetch';
