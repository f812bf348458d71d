import type { GisBlock, GisParcel } from '@/contract/generated';
import { ask } from '../ask';
import { FIND_NEAREST_BLOCK, GIS_SERVICE_FIND } from './documents';

/** Both numbers are texts: leading zeros count. */
export const gisServiceFind = ({ plan, parcel }: { plan: string; parcel: string }) =>
  ask<GisParcel>('auth', ['GISServices', 'find'], GIS_SERVICE_FIND, { plan, parcel });

export const gisServiceFindNearestBlock = (point: { longitude: number; latitude: number }) =>
  ask<GisBlock[]>('auth', ['GISServices', 'findNearestBlockFromPoint'], FIND_NEAREST_BLOCK, point);
