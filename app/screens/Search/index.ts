export { DailyRentBar } from './dailyRent/DailyRentBar';
export { isFilterEmpty } from './isFilterEmpty';
export { impressions } from './operations';
export { useFetchLastFilter, useFetchLastRegion } from './restore';
export {
  regionKey,
  useChangePolygon,
  useChangeRegion,
} from './useChangeRegion';
export { useFetchListing, useSearchState } from './useFetchListing';
export { useFetchProjects } from './useFetchProjects';
export {
  useFetchAreaPriceStats,
  useFetchFavoritesFromStorage,
  useFetchServices,
  useFetchStats,
} from './useMapData';
