import { isPointInPolygon } from 'geolib';
import type { LatLng } from './types';

/** The content of the file made by scripts/mapData.ts. */
export interface GroundShapes {
  features: { properties: { kind: string }; geometry: { coordinates: unknown } }[];
}

/** Whether a point lies on the country's own land, as exactly as the map draws it. */
export function isInCountry({ features }: GroundShapes, { latitude, longitude }: LatLng) {
  const abroad = features.find(({ properties }) => properties.kind === 'abroad');
  // The whole earth, with the country's mainland and islands cut out of it.
  const [, ...lands] = (abroad?.geometry.coordinates ?? []) as [number, number][][];
  return lands.some((land) => isPointInPolygon([longitude, latitude], land));
}
