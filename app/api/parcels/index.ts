import { runQuery } from '../graphql';
import { FIND_NEAREST_BLOCK, GIS_SERVICE_FIND } from './documents';

/** Finds a parcel by its plan and parcel numbers. Both are strings because leading zeros matter. */
export const gisServiceFind = ({ plan, parcel }: { plan: string; parcel: string }) =>
  runQuery('auth', GIS_SERVICE_FIND, ({ GISServices }) => GISServices.find, { plan, parcel });

export const gisServiceFindNearestBlock = (point: { longitude: number; latitude: number }) =>
  runQuery('auth', FIND_NEAREST_BLOCK, ({ GISServices }) => GISServices.findNearestBlockFromPoint, point);
