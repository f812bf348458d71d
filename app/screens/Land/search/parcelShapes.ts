import type { ApiResult } from '@/app/api/graphql';
import type { gisServiceFind, gisServiceFindNearestBlock } from '@/app/api/parcels';
import type { MapRegion } from '@/app/core/config';
import { asList, centerOf, createRegionAround, getDistanceBetween } from '@/app/core/helpers';
import type { LatLng } from '@/platform/map';

export type GisParcel = ApiResult<typeof gisServiceFind>;
export type GisBlock = ApiResult<typeof gisServiceFindNearestBlock>[number];

// Converts a point of the land registry, which has the longitude first.
const readPoint = ([longitude, latitude]: readonly number[]): LatLng | undefined =>
  Number.isFinite(longitude) && Number.isFinite(latitude) ? ({ latitude, longitude } as LatLng) : undefined;

export const getLandOutline = (land?: Pick<GisBlock, 'polygon'> | null) =>
  asList(asList(land?.polygon).map(readPoint));

/**
 * Returns the length and the middle point of each side of the parcel. The outline's last point repeats the
 * first, so the closing side is included.
 */
export function formatPoints(parcel?: Pick<GisBlock, 'polygon'> | null) {
  const points = getLandOutline(parcel);
  return points.slice(1).flatMap((end, index) => {
    const start = points[index] ?? end;
    const coords = centerOf([start, end]);
    return coords ? { coords, value: getDistanceBetween(start, end) } : [];
  });
}

export const getParcelCenter = (parcel: GisParcel) => readPoint(asList(parcel.polygon_center));

const REGION_SPAN = 0.003;
const DRAWER_OFFSET = 0.0009;

/**
 * Returns a map region that shows the parcel above the result drawer, close enough to read the side lengths.
 */
export const getRegionAroundParcel = ({ latitude, longitude }: LatLng): MapRegion =>
  createRegionAround({ lat: latitude - DRAWER_OFFSET, lng: longitude }, REGION_SPAN);
