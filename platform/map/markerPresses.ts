import { createContext, type RefObject } from 'react';
import { createFlatProjection, noPadding, type Size, toLngLat } from './region';
import type { LatLng, MarkerProps } from './types';

export interface PlacedMarker
  extends Required<Pick<MarkerProps, 'coordinate' | 'anchor' | 'zIndex'>>,
    Pick<MarkerProps, 'onPress'> {
  size: Size;
}

interface MarkerPresses {
  /** All mounted markers, in the order in which they were mounted. */
  markers: Set<RefObject<PlacedMarker>>;
  /** Presses the topmost marker at the coordinate, or calls `fallback` if there is none. */
  press: (coordinate: LatLng, fallback?: () => void) => void;
}

export const MarkerPressesContext = createContext<MarkerPresses | null>(null);

/**
 * Returns the topmost marker with `onPress` at a coordinate. The map library itself reports a tap to the
 * oldest marker, even if another marker or a place name covers that marker.
 */
export function findMarkerAt(coordinate: LatLng, zoom: number, markers: Iterable<RefObject<PlacedMarker>>) {
  const project = createFlatProjection({ center: coordinate, zoom }, { width: 0, height: 0 }, noPadding);
  let topMarker: PlacedMarker | undefined;
  for (const { current: marker } of markers) {
    const { width, height } = marker.size;
    const { x, y } = project(toLngLat(marker.coordinate));
    const centerY = marker.anchor === 'center' ? y : y - height / 2;
    const isHit = Math.abs(x) <= width / 2 && Math.abs(centerY) <= height / 2;
    if (marker.onPress && isHit && (!topMarker || marker.zIndex >= topMarker.zIndex)) topMarker = marker;
  }
  return topMarker;
}
