import { type GroundShapes, isInCountry } from './countryLand';
import type { LatLng } from './types';

export const isOnLand = async (point: LatLng): Promise<boolean> =>
  isInCountry(require('@/public/map/shapes.json') as GroundShapes, point);
