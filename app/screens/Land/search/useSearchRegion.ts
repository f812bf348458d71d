import { useEffect } from 'react';
import { appConfig } from '@/app/core/config';
import { isRegionsClose } from '@/app/core/helpers';
import { setInStorage } from '@/app/core/storage';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { regionKey, useChangePolygon } from '@/app/screens/Search';
import { closeGlobalModal, updateGoToLocation, updateRegion } from '@/app/state';
import type { Region, RegionDetails } from '@/platform/map';

const currentRegion = () => appStore.getState().filter.region;

/** The region of the map search, which goes on from wherever this screen has been. */
export function useSearchRegion() {
  const dispatch = useAppDispatch();
  const region = useAppSelector((state) => state.filter.region);
  const { changePolygon } = useChangePolygon();

  // The search's own map has stood still meanwhile.
  useEffect(() => {
    const before = currentRegion();
    return () => {
      const after = currentRegion();
      if (after !== before) dispatch(updateGoToLocation({ goToLocation: after }));
    };
  }, [dispatch]);

  function moveTo(next: Region) {
    dispatch(updateRegion({ region: next }));
    changePolygon(next);
  }

  function onRegionChangeComplete(next: Region, { isGesture }: RegionDetails) {
    const previous = appConfig.map.lastRegion;
    appConfig.map.lastRegion = next;
    if (!isGesture || isRegionsClose(previous, next)) return;
    dispatch(closeGlobalModal());
    moveTo(next);
    setInStorage(regionKey, next);
  }

  return { region, moveTo, onRegionChangeComplete };
}
