import { ask } from '../ask';
import { FIND_NEAREST_BLOCK, GIS_SERVICE_FIND } from './documents';

/** Longitude first. */
export type ParcelPoint = [longitude: number, latitude: number];
type Texts = { ar: string; en: string };

export interface GisParcel {
  /** The outline: each point is joined to the next. */
  polygon: ParcelPoint[];
  polygon_center: ParcelPoint;
  plan: string | number;
  parcel: string | number;
  type: Texts;
  district_name: Texts;
  municipality_name: Texts;
  /** In square metres. */
  area: string | number;
  block: string | number;
}

export type GisBlock = Pick<GisParcel, 'plan' | 'parcel' | 'polygon'>;

// Both numbers are texts: leading zeros count.
export const gisServiceFind = ({ plan, parcel }: { plan: string; parcel: string }) =>
  ask<GisParcel>('auth', ['GISServices', 'find'], GIS_SERVICE_FIND, { plan, parcel });

export const gisServiceFindNearestBlock = ({
  longitude,
  latitude,
}: {
  longitude: number;
  latitude: number;
}) =>
  ask<GisBlock[]>('auth', ['GISServices', 'findNearestBlockFromPoint'], FIND_NEAREST_BLOCK, {
    longitude,
    latitude,
  });
