import { createContext, use } from 'react';
import type { BrowserMap } from './browserMap';
import type { MarkerLayer } from './browserMarkers';

interface MapContextValue {
  markers: MarkerLayer;
  /** Null while the map library is loading. */
  map: BrowserMap | null;
}

export const MapContext = createContext<MapContextValue | null>(null);

export function useMapContext() {
  const context = use(MapContext);
  if (!context) throw new Error('Render markers and shapes inside a MapView.');
  return context;
}
