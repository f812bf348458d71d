import { type RefObject, useEffect } from 'react';
import { isSameRegion } from './region';
import type { MapViewHandle, Region } from './types';

/** Moves the map to a region given from outside, but never back to one that the map itself has reported. */
export function useFollowRegion(
  region: Region | undefined,
  reported: RefObject<Region | null>,
  map: Pick<MapViewHandle, 'animateToRegion' | 'getRegion'> | null,
) {
  useEffect(() => {
    // What the map reported comes back late: following it would pull the map from under the finger.
    if (map && region && !isSameRegion(region, reported.current) && !isSameRegion(region, map.getRegion())) {
      map.animateToRegion(region);
    }
  }, [map, region, reported]);
}
