import { useEffect } from 'react';
import { appConfig } from '@/app/core/config';
import { isRegionsClose } from '@/app/core/helpers';
import { setInStorage } from '@/app/core/storage';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { regionStorageKey, useChangePolygon } from '@/app/screens/Search';
import { closeGlobalModal, updateGoToLocation, updateRegion } from '@/app/state';
import type { Region, RegionDetails } from '@/platform/map';

const currentRegion = () => appStore.getState().filter.region;

/**
 * Returns the map region that this screen shares with the main map. When the user goes back, the main map
 * shows the same place.
 */
export function useRegionSharedWithMainMap() {
  const dispatch = useAppDispatch();
  const region = useAppSelector((state) => state.filter.region);
  const { changePolygon } = useChangePolygon();

  // Moves the main map to the new region when this screen closes.
  useEffect(() => {
    const before = currentRegion();
    return () => {
      const after = currentRegion();
      if (after !== before) dispatch(updateGoToLocation({ goToLocation: after }));
    };
  }, [dispatch]);

  function moveTo(newRegion: Region) {
    dispatch(updateRegion({ region: newRegion }));
    changePolygon(newRegion);
  }

  function onRegionChangeComplete(newRegion: Region, { isGesture }: RegionDetails) {
    const previous = appConfig.map.lastRegion;
    appConfig.map.lastRegion = newRegion;
    if (!isGesture || isRegionsClose(previous, newRegion)) return;
    dispatch(closeGlobalModal());
    moveTo(newRegion);
    setInStorage(regionStorageKey, newRegion);
  }

  return { region, moveTo, onRegionChangeComplete };
}
