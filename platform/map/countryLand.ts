import { isPointInPolygon } from 'geolib';
import type { LatLng } from './types';

/** Content of `public/map/shapes.json`, which `scripts/mapData.ts` generates. */
export interface GroundShapes {
  features: { properties: { kind: string }; geometry: { coordinates: unknown } }[];
}

/**
 * Returns whether a point is on land in Saudi Arabia. Uses the simplified outlines of the map, so the result
 * may be wrong near the border or the coast.
 */
export function isInsideSaudiOutline({ features }: GroundShapes, { latitude, longitude }: LatLng) {
  const abroad = features.find(({ properties }) => properties.kind === 'abroad');
  // The polygon `abroad` covers everything outside the country. Its first ring is the whole earth. The other
  // rings are holes: the country's mainland and islands.
  const [, ...lands] = (abroad?.geometry.coordinates ?? []) as [number, number][][];
  return lands.some((land) => isPointInPolygon([longitude, latitude], land));
}
