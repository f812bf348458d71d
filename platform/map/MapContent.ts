import { createContext, use } from 'react';
import type { Canvas } from './browserCanvas';
import type { MarkerLayer } from './browserMarkers';

interface MapContent {
  markers: MarkerLayer;
  /** Null while the map library is still loading. */
  canvas: Canvas | null;
}

export const MapContentContext = createContext<MapContent | null>(null);

export function useMapContent() {
  const content = use(MapContentContext);
  if (!content) throw new Error('Markers and shapes stand inside a MapView.');
  return content;
}
