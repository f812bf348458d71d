import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { fetchGeoCode } from '@/app/api/geocode';
import { appConfig, defaultRegion, type MapRegion } from '@/app/core/config';
import { calculatePolygon, isInsideSaudi, isRegionsClose, isValidRegion } from '@/app/core/helpers';
import { setInStorage, storageKey } from '@/app/core/storage';
import { appStore, useAppDispatch } from '@/app/core/store';
import { AREA_REGION } from '@/app/domain';
import { closeCallout, updateGeoCode, updatePolygon, updateRegion } from '@/app/state';
import { strings } from '@/app/texts';
import { isSameRegion } from '@/platform/map';
import { WIDEST_SEARCH } from './useShouldFetch';

const aRegion = (region: unknown) => (isValidRegion(region) ? region : undefined);
export const regionKey = storageKey('last_region', aRegion, defaultRegion);

interface Point {
  latitude?: number | null;
  longitude?: number | null;
}

export function useGeoCode({ latitude, longitude, fetchStc }: Point & { fetchStc?: boolean }) {
  const { data, isLoading } = useQuery({
    queryKey: ['fetchGeoCode', latitude, longitude, fetchStc],
    queryFn: () => fetchGeoCode(latitude, longitude, fetchStc),
    enabled: Boolean(latitude) && Boolean(longitude),
    // A failed look-up is repeated when the connection returns.
    staleTime: ({ state }) => (state.data?.geoCode ? Number.POSITIVE_INFINITY : 0),
  });
  const geoCode = data?.geoCode ?? null;
  const isArabic = appConfig.lang === 'ar';
  const city = isArabic ? geoCode?.city : geoCode?.city_en;
  const district = isArabic ? geoCode?.district : geoCode?.district_en;
  const currentLocationName =
    district && city ? `${district}, ${city}` : city || strings('search_other_place');
  return { isLoading, geoCode, stcCoverage: data?.stcCoverage ?? null, currentLocationName };
}

export function useChangePolygon() {
  const dispatch = useAppDispatch();
  const [region, changePolygon] = useState<MapRegion | null>(null);
  const { geoCode, stcCoverage, isLoading: isGeoCodeLoading } = useGeoCode({ ...region, fetchStc: true });

  useEffect(() => {
    if (!region || !geoCode) return;
    // A place that the map has left since is of no interest any more.
    if (!isRegionsClose(region, appStore.getState().filter.region)) return;
    dispatch(updateGeoCode({ geoCode, stcCoverage }));
    dispatch(updatePolygon({ polygon: calculatePolygon(region) }));
  }, [region, geoCode, stcCoverage, dispatch]);

  return { changePolygon, isGeoCodeLoading };
}

interface MapHandle {
  animateToRegion: (region: MapRegion, duration?: number) => void;
}

export function useChangeRegion() {
  const dispatch = useAppDispatch();
  const { changePolygon } = useChangePolygon();

  const onRegionChangeComplete = (
    region: MapRegion,
    details?: { isGesture?: boolean },
    map?: MapHandle | null,
  ) => {
    const previous = appConfig.map.lastRegion;
    appConfig.map.lastRegion = region;
    // The end of a flight is searched since its start: a rounding error is no new place.
    if (details?.isGesture || !isSameRegion(region, appStore.getState().filter.region)) {
      dispatch(updateRegion({ region, keepsLocation: !details?.isGesture }));
    }
    dispatch(closeCallout());
    setInStorage(regionKey, region);

    // Moves that the app made itself name no new place: reacting to them would
    // send the map flying in circles.
    if (!details?.isGesture || isRegionsClose(previous, region)) return;
    if (region.latitudeDelta <= WIDEST_SEARCH && isInsideSaudi(region.latitude, region.longitude)) {
      changePolygon(region);
      return;
    }
    map?.animateToRegion(AREA_REGION, 1000);
    setInStorage(regionKey, AREA_REGION);
  };

  return { onRegionChangeComplete };
}
