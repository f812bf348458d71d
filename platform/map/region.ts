import type { EdgePadding, LatLng, Region } from './types';

// The library's own levels: the whole earth is 512 wide at 0, so they are one below those of map services.
export const LEVEL_OFFSET = 1;
const WORLD = 512;
const EARTH_RADIUS = 6371008.8;
const radians = (degrees: number) => (degrees * Math.PI) / 180;
const degrees = (value: number) => (value * 180) / Math.PI;

/** How wide the whole earth is at one of the library's levels. */
export const levelScale = (zoom: number) => WORLD * 2 ** zoom;

export interface Size {
  width: number;
  height: number;
}

export interface Camera {
  center: LatLng;
  /** In the library's levels. */
  zoom: number;
}

interface Opening {
  padding?: EdgePadding;
  minZoomLevel?: number;
  maxZoomLevel?: number;
}

export const noPadding: EdgePadding = { top: 0, right: 0, bottom: 0, left: 0 };

export const isSamePadding = (a: EdgePadding, b: EdgePadding) =>
  a.top === b.top && a.right === b.right && a.bottom === b.bottom && a.left === b.left;

/** What is left of a view inside its padding. */
export function freeSize({ width, height }: Size, padding: EdgePadding): Size {
  return {
    width: Math.max(1, width - padding.left - padding.right),
    height: Math.max(1, height - padding.top - padding.bottom),
  };
}

export function regionOf({ center, zoom }: Camera, { width, height }: Size): Region {
  const scale = levelScale(zoom);
  const half = (height / scale) * Math.PI;
  return {
    ...center,
    latitudeDelta: degrees(2 * Math.atan(Math.sinh(half) * Math.cos(radians(center.latitude)))),
    longitudeDelta: Math.min(360, (width / scale) * 360),
    zoom: zoom + LEVEL_OFFSET,
  };
}

/** The closest camera that shows the whole region. */
export function cameraFor(region: Region, { width, height }: Size): Camera {
  const { latitude, longitude } = region;
  const latitudeDelta = Math.min(Math.max(region.latitudeDelta, 1e-6), 170);
  const longitudeDelta = Math.min(Math.max(region.longitudeDelta, 1e-6), 360);
  const half = Math.asinh(Math.tan(radians(latitudeDelta) / 2) / Math.cos(radians(latitude)));
  const scale = Math.min((height * Math.PI) / half, (width * 360) / longitudeDelta);
  return { center: { latitude, longitude }, zoom: Math.log2(scale / WORLD) };
}

export type Position = [longitude: number, latitude: number];
export type Project = (position: Position) => { x: number; y: number };

/** Where a camera that looks straight down shows a position. */
export function flatProjection({ center, zoom }: Camera, size: Size, padding: EdgePadding): Project {
  const scale = levelScale(zoom);
  const across = (longitude: number) => (longitude / 360) * scale;
  const down = (latitude: number) => (-Math.asinh(Math.tan(radians(latitude))) / (2 * Math.PI)) * scale;
  const x = (size.width + padding.left - padding.right) / 2 - across(center.longitude);
  const y = (size.height + padding.top - padding.bottom) / 2 - down(center.latitude);
  return ([longitude, latitude]) => ({ x: x + across(longitude), y: y + down(latitude) });
}

/** The camera with which a map opens, its zoom kept between the given levels. */
export function firstCamera(
  region: Region,
  size: Size,
  { padding = noPadding, minZoomLevel = 1, maxZoomLevel = 21 }: Opening,
): Camera {
  const { center, zoom } = cameraFor(region, freeSize(size, padding));
  return {
    center,
    zoom: Math.min(Math.max(zoom, minZoomLevel - LEVEL_OFFSET), maxZoomLevel - LEVEL_OFFSET),
  };
}

/** Whether two regions look the same: stored and rounded values come back a little different. */
export function isSameRegion(a: Region | null | undefined, b: Region | null | undefined) {
  if (!a || !b) return a === b;
  const near = (first: number, second: number, tolerance: number) => Math.abs(first - second) <= tolerance;
  return (
    near(a.latitude, b.latitude, a.latitudeDelta / 200) &&
    near(a.longitude, b.longitude, a.longitudeDelta / 200) &&
    near(a.latitudeDelta, b.latitudeDelta, a.latitudeDelta / 50) &&
    near(a.longitudeDelta, b.longitudeDelta, a.longitudeDelta / 50)
  );
}

/** West, south, east, north of the points; null when there are none. */
export function boundsOf(points: LatLng[]): [number, number, number, number] | null {
  if (points.length === 0) return null;
  const longitudes = points.map(({ longitude }) => longitude);
  const latitudes = points.map(({ latitude }) => latitude);
  return [Math.min(...longitudes), Math.min(...latitudes), Math.max(...longitudes), Math.max(...latitudes)];
}

export const toPosition = ({ longitude, latitude }: LatLng): [number, number] => [longitude, latitude];

/** A closed ring through the points. */
export function ringOf(points: LatLng[]) {
  const ring = points.map(toPosition);
  return ring[0] ? [...ring, ring[0]] : ring;
}

export function circlePoints(center: LatLng, radius: number): LatLng[] {
  const steps = 72;
  const angle = radius / EARTH_RADIUS;
  const latitude = radians(center.latitude);
  return Array.from({ length: steps }, (_, step) => {
    const bearing = (2 * Math.PI * step) / steps;
    const pointLatitude = Math.asin(
      Math.sin(latitude) * Math.cos(angle) + Math.cos(latitude) * Math.sin(angle) * Math.cos(bearing),
    );
    const turn = Math.atan2(
      Math.sin(bearing) * Math.sin(angle) * Math.cos(latitude),
      Math.cos(angle) - Math.sin(latitude) * Math.sin(pointLatitude),
    );
    return { latitude: degrees(pointLatitude), longitude: center.longitude + degrees(turn) };
  });
}
