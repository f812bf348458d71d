export { DailyRentBar } from './dailyRent/DailyRentBar';
export { isFilterEmpty } from './isFilterEmpty';
export { impressions } from './operations';
export { useFetchLastFilter, useFetchLastRegion } from './restore';
export { placeNames, useChangePolygon, useChangeRegion, useGeoCode } from './useChangeRegion';
export { useFetchListing, useSearchState } from './useFetchListing';
export {
  useFetchFavoritesFromStorage,
  useFetchProjects,
  useFetchServices,
  useFetchStats,
} from './useMapData';
