import { appConfig } from '@/app/core/config';
import { getDistanceBetween } from '@/app/core/helpers';
import { apiRequest } from '@/app/core/request';
import { settings } from '@/app/core/settings';

/** City and district of a location. Outside known districts, some fields may be missing. */
export interface GeoCode {
  city_id: number;
  city: string;
  city_en: string;
  city_has_directions: boolean;
  direction_id: number;
  direction: string;
  direction_en: string;
  district_id: number;
  district: string;
  district_en: string;
  district_rate?: number;
}

export interface StcCoverage {
  fiber?: boolean;
  fifth_generation?: boolean;
  fourth_generation?: boolean;
}
interface Point {
  lat: number;
  lng: number;
}

const SAME_PLACE_IN_METERS = 200;
/** Smaller, because users who choose a place need its own district, also near a border. */
const SAME_CHOSEN_PLACE_IN_METERS = 10;

async function fetchPlaceData<Data>(service: string, key: string, { lat, lng }: Point) {
  // The service isn't configured in this deployment.
  if (!service || !key) return undefined;
  return apiRequest<Data | undefined>({
    url: `${service}/api?lat=${lat}&lng=${lng}`,
    method: 'GET',
    headers: { Accept: 'application/json', 'Content-Type': 'application/json', 'x-api-key': key },
  });
}

export async function fetchNewGeoCode({ lat, lng }: Point) {
  const data = await fetchPlaceData<GeoCode>(appConfig.geocodeTarvikUrl, settings.geocodeKey, { lat, lng });
  if (data) appConfig.map.lastGeoCode = { lat, lng, data };
  return data;
}

export const fetchSTCCoverage = (point: Point) =>
  fetchPlaceData<StcCoverage>(appConfig.stcCoverageUrl, settings.stcCoverageKey, point);

export async function fetchGeoCode(
  latitude: number | string | null | undefined,
  longitude: number | string | null | undefined,
  withCoverage = true,
): Promise<{ geoCode: GeoCode | null; stcCoverage: StcCoverage | null }> {
  const point = { lat: Number(latitude), lng: Number(longitude) };
  if (!point.lat || !point.lng) return { geoCode: null, stcCoverage: null };

  const last = appConfig.map.lastGeoCode;
  if (last.lat && last.lng && last.data) {
    const distance = getDistanceBetween(
      { latitude: last.lat, longitude: last.lng },
      { latitude: point.lat, longitude: point.lng },
    );
    // Only searches on the map ask for the coverage.
    const samePlace = withCoverage ? SAME_PLACE_IN_METERS : SAME_CHOSEN_PLACE_IN_METERS;
    if (distance <= samePlace) return { geoCode: last.data as GeoCode, stcCoverage: null };
  }

  const [geoCode, stcCoverage] = await Promise.all([
    fetchNewGeoCode(point).catch(() => null),
    withCoverage ? fetchSTCCoverage(point).catch(() => null) : {},
  ]);
  return { geoCode: geoCode ?? null, stcCoverage: stcCoverage ?? null };
}
