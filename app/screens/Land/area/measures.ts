import { getAreaOfPolygon, getPreciseDistance } from 'geolib';
import { centerOf, getDistanceBetween } from '@/app/core/helpers';
import { numberWithCommas } from '@/app/domain';
import type { LatLng } from '@/platform/map';
import type { PolygonSide } from '../DistanceMarker';

export const isSamePoints = (a: LatLng, b: LatLng) => getDistanceBetween(a, b) === 0;

/**
 * Returns the sides of a polygon as pairs of points: each point with the next, then the first with the last.
 */
export function linesFromPoints(points: readonly LatLng[]): [LatLng, LatLng][] {
  const [first] = points;
  const last = points.at(-1);
  if (!first || !last || points.length < 2) return [];
  const lines = points.slice(1).map((end, index): [LatLng, LatLng] => [points[index] ?? end, end]);
  return [...lines, [first, last]];
}

export const getPolygonSides = (points: readonly LatLng[]): PolygonSide[] =>
  linesFromPoints(points).flatMap(([start, end]) => {
    const center = centerOf([start, end]);
    return center
      ? { center: { latitude: center.lat, longitude: center.lng }, distance: getPreciseDistance(start, end) }
      : [];
  });

/** Formats the area of a polygon in square meters, without the unit. */
export const formatPolygonArea = (points: LatLng[]) => numberWithCommas(getAreaOfPolygon(points).toFixed(2));
