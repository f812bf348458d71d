import { type GroundShapes, isInsideSaudiOutline } from './countryLand';
import type { LatLng } from './types';

export const isOnSaudiLand = async (point: LatLng): Promise<boolean> =>
  isInsideSaudiOutline(require('@/public/map/shapes.json') as GroundShapes, point);
