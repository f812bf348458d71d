import type {
  City,
  Direction,
  District,
  DistrictBoundsInfo,
  PlaceBounds,
  PlacePrediction,
} from '@/app/domain';
import { ask } from '../ask';
import {
  GET_CITIES,
  GET_DIRECTIONS,
  GET_DISTRICT_INFO,
  GET_DISTRICTS,
  SEARCH_PREDICT,
  SEARCH_PREDICT_DETAILS,
} from './documents';

export const getCities = () => ask<City[]>('open', ['Web', 'cities'], GET_CITIES);

/** Callers hand over whole filters, so the variables are picked one by one. */
export const getDirections = ({ city_id }: { city_id: number }) =>
  ask<Direction[]>('open', ['Web', 'directions'], GET_DIRECTIONS, { city_id });

export const getDistricts = ({ city_id, direction_id }: { city_id: number; direction_id?: number }) =>
  ask<District[]>('open', ['Web', 'districts'], GET_DISTRICTS, { city_id, direction_id });

export const getDistrictInfo = ({ district_id }: { district_id: number }) =>
  ask<DistrictBoundsInfo>('open', ['Web', 'districtBoundsInfo'], GET_DISTRICT_INFO, { district_id });

export const predictLocations = (prefix: string) =>
  ask<PlacePrediction[]>('open', ['Search', 'predict'], SEARCH_PREDICT, { prefix });

export const predictDetails = ({ placeId }: { placeId: string }) =>
  ask<PlaceBounds>('open', ['Search', 'details'], SEARCH_PREDICT_DETAILS, { placeId });
