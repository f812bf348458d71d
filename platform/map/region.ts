import type { EdgePadding, LatLng, Region } from './types';

// Difference between the zoom levels of a `Region` and of the map library. At level 0, the world map is 256
// pixels wide for a `Region`, as in most map services, but 512 pixels wide in the map library. For the same
// view, the library's level is therefore one lower.
export const LEVEL_OFFSET = 1;
const WORLD = 512;
const EARTH_RADIUS = 6371008.8;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
const toDegrees = (value: number) => (value * 180) / Math.PI;

/** Returns the width of the world map in layout pixels, at a zoom level of the map library. */
export const getWorldWidth = (zoom: number) => WORLD * 2 ** zoom;

export interface Size {
  width: number;
  height: number;
}

export interface Camera {
  center: LatLng;
  /** Zoom level of the map library, which is one lower than `zoom` of a `Region`. */
  zoom: number;
}

interface InitialCameraOptions {
  padding?: EdgePadding;
  minZoomLevel?: number;
  maxZoomLevel?: number;
}

export const noPadding: EdgePadding = { top: 0, right: 0, bottom: 0, left: 0 };

/** Returns the size of the map's uncovered part. `padding` describes the edges that other controls cover. */
export function getUncoveredSize({ width, height }: Size, padding: EdgePadding): Size {
  return {
    width: Math.max(1, width - padding.left - padding.right),
    height: Math.max(1, height - padding.top - padding.bottom),
  };
}

export function getVisibleRegion({ center, zoom }: Camera, { width, height }: Size): Region {
  const scale = getWorldWidth(zoom);
  const halfHeight = (height / scale) * Math.PI;
  return {
    ...center,
    latitudeDelta: toDegrees(2 * Math.atan(Math.sinh(halfHeight) * Math.cos(toRadians(center.latitude)))),
    longitudeDelta: Math.min(360, (width / scale) * 360),
    zoom: zoom + LEVEL_OFFSET,
  };
}

/** Returns the closest camera position that still shows the whole region. */
export function getCameraForRegion(region: Region, { width, height }: Size): Camera {
  const { latitude, longitude } = region;
  const latitudeDelta = Math.min(Math.max(region.latitudeDelta, 1e-6), 170);
  const longitudeDelta = Math.min(Math.max(region.longitudeDelta, 1e-6), 360);
  const halfHeight = Math.asinh(Math.tan(toRadians(latitudeDelta) / 2) / Math.cos(toRadians(latitude)));
  const scale = Math.min((height * Math.PI) / halfHeight, (width * 360) / longitudeDelta);
  return { center: { latitude, longitude }, zoom: Math.log2(scale / WORLD) };
}

export type Position = [longitude: number, latitude: number];
export type Project = (position: Position) => { x: number; y: number };

/** Returns a function that converts map positions to screen points. The map must not be tilted or rotated. */
export function createFlatProjection({ center, zoom }: Camera, size: Size, padding: EdgePadding): Project {
  const scale = getWorldWidth(zoom);
  const toX = (longitude: number) => (longitude / 360) * scale;
  const toY = (latitude: number) => (-Math.asinh(Math.tan(toRadians(latitude))) / (2 * Math.PI)) * scale;
  const x = (size.width + padding.left - padding.right) / 2 - toX(center.longitude);
  const y = (size.height + padding.top - padding.bottom) / 2 - toY(center.latitude);
  return ([longitude, latitude]) => ({ x: x + toX(longitude), y: y + toY(latitude) });
}

/** Returns the map's first camera position, with the zoom limited to the given levels. */
export function getInitialCamera(
  region: Region,
  size: Size,
  { padding = noPadding, minZoomLevel = 1, maxZoomLevel = 21 }: InitialCameraOptions,
): Camera {
  const { center, zoom } = getCameraForRegion(region, getUncoveredSize(size, padding));
  return {
    center,
    zoom: Math.min(Math.max(zoom, minZoomLevel - LEVEL_OFFSET), maxZoomLevel - LEVEL_OFFSET),
  };
}

/**
 * Returns whether two regions are almost equal. Ignores small differences, because storing and rounding a
 * region changes its values slightly.
 */
export function isSameRegion(a: Region | null | undefined, b: Region | null | undefined) {
  if (!a || !b) return a === b;
  const isNear = (first: number, second: number, tolerance: number) => Math.abs(first - second) <= tolerance;
  return (
    isNear(a.latitude, b.latitude, a.latitudeDelta / 200) &&
    isNear(a.longitude, b.longitude, a.longitudeDelta / 200) &&
    isNear(a.latitudeDelta, b.latitudeDelta, a.latitudeDelta / 50) &&
    isNear(a.longitudeDelta, b.longitudeDelta, a.longitudeDelta / 50)
  );
}

/** Returns the west, south, east, and north bounds of the points, or null without points. */
export function getBounds(points: LatLng[]): [number, number, number, number] | null {
  if (points.length === 0) return null;
  const longitudes = points.map(({ longitude }) => longitude);
  const latitudes = points.map(({ latitude }) => latitude);
  return [Math.min(...longitudes), Math.min(...latitudes), Math.max(...longitudes), Math.max(...latitudes)];
}

export const toLngLat = ({ longitude, latitude }: LatLng): [number, number] => [longitude, latitude];

/** Returns the positions of the points as a closed ring: the last position equals the first. */
export function toClosedGeoJsonRing(points: LatLng[]) {
  const ring = points.map(toLngLat);
  return ring[0] ? [...ring, ring[0]] : ring;
}

export function getCirclePoints(center: LatLng, radiusInMeters: number): LatLng[] {
  const steps = 72;
  const angle = radiusInMeters / EARTH_RADIUS;
  const latitude = toRadians(center.latitude);
  return Array.from({ length: steps }, (_, step) => {
    const bearing = (2 * Math.PI * step) / steps;
    const pointLatitude = Math.asin(
      Math.sin(latitude) * Math.cos(angle) + Math.cos(latitude) * Math.sin(angle) * Math.cos(bearing),
    );
    const longitudeOffset = Math.atan2(
      Math.sin(bearing) * Math.sin(angle) * Math.cos(latitude),
      Math.cos(angle) - Math.sin(latitude) * Math.sin(pointLatitude),
    );
    return { latitude: toDegrees(pointLatitude), longitude: center.longitude + toDegrees(longitudeOffset) };
  });
}
