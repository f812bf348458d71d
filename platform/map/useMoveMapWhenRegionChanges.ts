import { type RefObject, useEffect } from 'react';
import { isSameRegion } from './region';
import type { MapViewHandle, Region } from './types';

/** Moves the map when `region` changes, but not back to a region that the map itself has reported. */
export function useMoveMapWhenRegionChanges(
  region: Region | undefined,
  lastReported: RefObject<Region | null>,
  map: Pick<MapViewHandle, 'animateToRegion' | 'getRegion'> | null,
) {
  useEffect(() => {
    // A region that the map has reported comes back late as the `region` prop. Moving there would make the
    // map jump during a drag.
    if (
      map &&
      region &&
      !isSameRegion(region, lastReported.current) &&
      !isSameRegion(region, map.getRegion())
    ) {
      map.animateToRegion(region);
    }
  }, [map, region, lastReported]);
}
