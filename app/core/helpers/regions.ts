import { getCenter, getDistance, isPointInPolygon } from 'geolib';
import type { MapRegion } from '../config';
import { SaudiPolygon } from './saudiPolygon';

interface Position {
  latitude: number;
  longitude: number;
}
interface Point {
  lat: number;
  lng: number;
}

/**
 * Returns whether the map can show the region. With a latitude beyond 90 degrees the map would stay blank.
 */
export function isValidRegion(region: unknown): region is MapRegion {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = (region ?? {}) as MapRegion;
  return (
    [latitude, longitude, latitudeDelta, longitudeDelta].every(Number.isFinite) && Math.abs(latitude) <= 90
  );
}

type NumbersOrTexts<Record> = { [Name in keyof Record]: Record[Name] | string };

export function floatRegion(region: NumbersOrTexts<MapRegion>): Required<MapRegion> {
  return {
    latitude: Number(region.latitude),
    longitude: Number(region.longitude),
    latitudeDelta: Number(region.latitudeDelta),
    longitudeDelta: Number(region.longitudeDelta),
    zoom: Number(region.zoom ?? 8),
  };
}

/**
 * Returns the corners of the search area. The area is smaller than the visible region, so that no result lies
 * at the very edge of the map.
 */
export function calculatePolygon({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion): Point[] {
  const height = latitudeDelta / 3;
  const width = longitudeDelta / 2.5;
  return [
    { lat: latitude - height, lng: longitude + width },
    { lat: latitude + height, lng: longitude + width },
    { lat: latitude + height, lng: longitude - width },
    { lat: latitude - height, lng: longitude - width },
  ];
}

/** Returns whether the item has a location. New projects may have none, or the coordinates 0, 0. */
export const hasLocation = <Item extends { location?: Point | null }>(
  item: Item,
): item is Item & { location: Point } => (item.location?.lat ?? 0) > 0 && (item.location?.lng ?? 0) > 0;

interface Bounds {
  northEast: Point;
  southWest: Point;
}

export const createRegionAround = ({ lat, lng }: Point, span: number): MapRegion => ({
  latitude: lat,
  longitude: lng,
  latitudeDelta: span,
  longitudeDelta: span,
});

/**
 * Returns a map region for searching everything within the bounds. The region is larger than the bounds,
 * because a search leaves out the edges of the map. Each side spans at least `minSpan` degrees.
 */
export function createRegionShowingBounds({ northEast, southWest }: Bounds, minSpan: number): MapRegion {
  return {
    latitude: (northEast.lat + southWest.lat) / 2,
    longitude: (northEast.lng + southWest.lng) / 2,
    latitudeDelta: Math.max(minSpan, (northEast.lat - southWest.lat) * 1.5),
    longitudeDelta: Math.max(minSpan, (northEast.lng - southWest.lng) * 1.25),
  };
}

export function calculateRegionFromNorthEastSouthWest(corners: {
  northeast: Point;
  southwest: Point;
}): MapRegion {
  const { northeast, southwest } = corners;
  return {
    latitude: (northeast.lat + southwest.lat) / 2,
    longitude: (northeast.lng + southwest.lng) / 2,
    latitudeDelta: Math.abs(northeast.lat - southwest.lat),
    longitudeDelta: Math.abs(northeast.lng - southwest.lng),
  };
}

export function centerOf(points: (Point | Position)[]): Point | undefined {
  const center = getCenter(points);
  return center ? { lat: center.latitude, lng: center.longitude } : undefined;
}

export const isInsideSaudi = (latitude: number, longitude: number) =>
  isPointInPolygon({ latitude, longitude }, SaudiPolygon);

// Tolerance for coordinates that the server has rounded.
const TEN_METERS_IN_DEGREES = 0.0001;
export const isSameLocation = (first: Point, second: Point) =>
  Math.abs(first.lat - second.lat) + Math.abs(first.lng - second.lng) < TEN_METERS_IN_DEGREES;

export const getDistanceBetween = (from: Position, to: Position) => getDistance(from, to);

/**
 * Returns whether both regions show almost the same area: their centers differ by less than `threshold`
 * meters, and so do their sizes.
 */
export function isRegionsClose(first?: MapRegion | null, second?: MapRegion | null, threshold = 100) {
  if (!isValidRegion(first) || !isValidRegion(second)) return false;
  const span = ({ latitudeDelta, longitudeDelta }: MapRegion) => ({
    latitude: latitudeDelta,
    longitude: longitudeDelta,
  });
  return getDistance(first, second) < threshold && getDistance(span(first), span(second)) < threshold;
}
