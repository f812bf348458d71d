export { DailyRentBar } from './dailyRent/DailyRentBar';
export { isFilterEmpty } from './isFilterEmpty';
export { impressions } from './operations';
export { useFetchLastFilter, useFetchLastRegion } from './restore';
export {
  geoCodeQuery,
  placeNames,
  regionKey,
  useChangePolygon,
  useChangeRegion,
  useGeoCode,
} from './useChangeRegion';
export { useFetchListing, useSearchState } from './useFetchListing';
export { useFetchProjects } from './useFetchProjects';
export {
  useFetchAreaPriceStats,
  useFetchFavoritesFromStorage,
  useFetchServices,
  useFetchStats,
} from './useMapData';
