import type { Found } from '@/app/api/graphql';
import type { gisServiceFind, gisServiceFindNearestBlock } from '@/app/api/parcels';
import type { MapRegion } from '@/app/core/config';
import { asList, centerOf, getDistanceBetween, regionAround } from '@/app/core/helpers';
import type { LatLng } from '@/platform/map';

export type GisParcel = Found<typeof gisServiceFind>;
export type GisBlock = Found<typeof gisServiceFindNearestBlock>[number];

// The land registry names the longitude first.
const readPoint = ([longitude, latitude]: readonly number[]): LatLng | undefined =>
  Number.isFinite(longitude) && Number.isFinite(latitude) ? ({ latitude, longitude } as LatLng) : undefined;

export const outlineOf = (land?: Pick<GisBlock, 'polygon'> | null) =>
  asList(asList(land?.polygon).map(readPoint));

/** The length of each side, in its middle. An outline ends on the point where it began. */
export function formatPoints(parcel?: Pick<GisBlock, 'polygon'> | null) {
  const points = outlineOf(parcel);
  return points.slice(1).flatMap((end, index) => {
    const start = points[index] ?? end;
    const coords = centerOf([start, end]);
    return coords ? { coords, value: getDistanceBetween(start, end) } : [];
  });
}

export const centerOfParcel = (parcel: GisParcel) => readPoint(asList(parcel.polygon_center));

const SPAN = 0.003;
const UNDER_DRAWER = 0.0009;

/** Close enough to read the sides, and the parcel stands above the drawer that tells about it. */
export const regionOfParcel = ({ latitude, longitude }: LatLng): MapRegion =>
  regionAround({ lat: latitude - UNDER_DRAWER, lng: longitude }, SPAN);
