import { runQuery } from '../graphql';
import { createRequiredQuery } from '../requiredQuery';
import {
  GET_CITIES,
  GET_DIRECTIONS,
  GET_DISTRICT_INFO,
  GET_DISTRICTS,
  SEARCH_PREDICT,
  SEARCH_PREDICT_DETAILS,
} from './documents';

export const getCities = (showErrors?: boolean) =>
  runQuery('open', GET_CITIES, ({ Web }) => Web.cities, {}, { showErrors });

export const citiesQuery = createRequiredQuery('getCities', getCities);

/**
 * Fetches the directions of a city, which are its parts, such as the north. Sends only `city_id`, because
 * callers pass a complete filter with many other fields.
 */
export const getDirections = ({ city_id }: { city_id: number }) =>
  runQuery('open', GET_DIRECTIONS, ({ Web }) => Web.directions, { city_id });

export const getDistricts = ({ city_id, direction_id }: { city_id: number; direction_id?: number }) =>
  runQuery('open', GET_DISTRICTS, ({ Web }) => Web.districts, { city_id, direction_id });

export const getDistrictInfo = ({ district_id }: { district_id: number }) =>
  runQuery('open', GET_DISTRICT_INFO, ({ Web }) => Web.districtBoundsInfo, { district_id });

export const predictLocations = (prefix: string) =>
  runQuery('open', SEARCH_PREDICT, ({ Search }) => Search.predict, { prefix });

export const predictDetails = ({ placeId }: { placeId: string }) =>
  runQuery('open', SEARCH_PREDICT_DETAILS, ({ Search }) => Search.details, { placeId });
