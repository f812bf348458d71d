import { queryOptions, useQuery } from '@tanstack/react-query';
import { fetchGeoCode, type GeoCode } from '@/app/api/geocode';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';

interface Point {
  latitude?: number | null;
  longitude?: number | null;
}

export const geoCodeQuery = ({ latitude, longitude, fetchStc }: Point & { fetchStc?: boolean }) =>
  queryOptions({
    queryKey: ['fetchGeoCode', latitude, longitude, fetchStc],
    queryFn: () => fetchGeoCode(latitude, longitude, fetchStc),
    // Only successful results stay valid. After a failure, the place is requested again when the connection
    // returns.
    staleTime: ({ state }) => (state.data?.geoCode ? Number.POSITIVE_INFINITY : 0),
  });

/** Returns the names of a place's district and city in the user's language. */
export function getLocalizedPlaceNames(geoCode: GeoCode | null) {
  const isArabic = appConfig.lang === 'ar';
  const city = isArabic ? geoCode?.city : geoCode?.city_en;
  const district = isArabic ? geoCode?.district : geoCode?.district_en;
  return {
    district,
    city,
    fullName:
      district && city ? `${district}${isArabic ? '،' : ','} ${city}` : city || strings('search_other_place'),
  };
}

export function useGeoCode(point: Point & { fetchStc?: boolean }) {
  const { data, isLoading } = useQuery({
    ...geoCodeQuery(point),
    enabled: Boolean(point.latitude) && Boolean(point.longitude),
  });
  const geoCode = data?.geoCode ?? null;
  const currentLocationName = getLocalizedPlaceNames(geoCode).fullName;
  return { isLoading, geoCode, stcCoverage: data?.stcCoverage ?? null, currentLocationName };
}
