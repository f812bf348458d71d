import { createContext, type RefObject } from 'react';
import { flatProjection, noPadding, type Size, toPosition } from './region';
import type { LatLng, MarkerProps } from './types';

export interface StandingMarker
  extends Required<Pick<MarkerProps, 'coordinate' | 'anchor' | 'zIndex'>>,
    Pick<MarkerProps, 'onPress'> {
  size: Size;
}

interface MarkerPresses {
  /** In the order in which they came. */
  markers: Set<RefObject<StandingMarker>>;
  /** Presses the marker that is seen at the place; `otherwise` is called where there is none. */
  press: (place: LatLng, otherwise?: () => void) => void;
}

export const MarkerPressesContext = createContext<MarkerPresses | null>(null);

/**
 * The library gives a tap to the marker that came first, also where another one or the name of a
 * place covers it. Meant is the one on top that can be pressed.
 */
export function markerAt(place: LatLng, zoom: number, markers: Iterable<RefObject<StandingMarker>>) {
  const fromFinger = flatProjection({ center: place, zoom }, { width: 0, height: 0 }, noPadding);
  let top: StandingMarker | undefined;
  for (const { current: marker } of markers) {
    const { width, height } = marker.size;
    const { x, y } = fromFinger(toPosition(marker.coordinate));
    const middle = marker.anchor === 'center' ? y : y - height / 2;
    const isHit = Math.abs(x) <= width / 2 && Math.abs(middle) <= height / 2;
    if (marker.onPress && isHit && (!top || marker.zIndex >= top.zIndex)) top = marker;
  }
  return top;
}
