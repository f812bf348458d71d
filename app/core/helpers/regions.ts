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

/** A map that is sent beyond the poles draws nothing any more. */
export function isValidRegion(region: unknown): region is MapRegion {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = (region ?? {}) as MapRegion;
  return (
    [latitude, longitude, latitudeDelta, longitudeDelta].every(Number.isFinite) && Math.abs(latitude) <= 90
  );
}

type Texts<Record> = { [Name in keyof Record]: Record[Name] | string };

export function floatRegion(region: Texts<MapRegion>): Required<MapRegion> {
  return {
    latitude: Number(region.latitude),
    longitude: Number(region.longitude),
    latitudeDelta: Number(region.latitudeDelta),
    longitudeDelta: Number(region.longitudeDelta),
    zoom: Number(region.zoom ?? 8),
  };
}

/** Smaller than what is seen, so that no result hides at the very edge. */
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

/** Projects are announced before their place is known: then it is absent, or 0 and 0. */
export const hasPlace = <Item extends { location?: Point | null }>(
  item: Item,
): item is Item & { location: Point } => (item.location?.lat ?? 0) > 0 && (item.location?.lng ?? 0) > 0;

interface Bounds {
  northEast: Point;
  southWest: Point;
}

export const regionAround = ({ lat, lng }: Point, span: number): MapRegion => ({
  latitude: lat,
  longitude: lng,
  latitudeDelta: span,
  longitudeDelta: span,
});

/** What has to be seen for the polygon above to hold a whole place, but never less than `span`. */
export function regionWithWhole({ northEast, southWest }: Bounds, span: number): MapRegion {
  return {
    latitude: (northEast.lat + southWest.lat) / 2,
    longitude: (northEast.lng + southWest.lng) / 2,
    latitudeDelta: Math.max(span, (northEast.lat - southWest.lat) * 1.5),
    longitudeDelta: Math.max(span, (northEast.lng - southWest.lng) * 1.25),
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

// A server may round the places that it keeps.
const TEN_METRES = 0.0001;
export const isSamePlace = (one: Point, other: Point) =>
  Math.abs(one.lat - other.lat) + Math.abs(one.lng - other.lng) < TEN_METRES;

export const getDistanceBetween = (from: Position, to: Position) => getDistance(from, to);

/** The spans are compared as if they were positions too: a zoom is a new region. */
export function isRegionsClose(first?: MapRegion | null, second?: MapRegion | null, threshold = 100) {
  if (!isValidRegion(first) || !isValidRegion(second)) return false;
  const span = ({ latitudeDelta, longitudeDelta }: MapRegion) => ({
    latitude: latitudeDelta,
    longitude: longitudeDelta,
  });
  return getDistance(first, second) < threshold && getDistance(span(first), span(second)) < threshold;
}
