import { isInsideSaudiOutline } from './countryLand';
import { SHAPES_URL } from './mapStyle';
import type { LatLng } from './types';

/**
 * Returns whether a point is on land in Saudi Arabia. Fetching the country's outline is fast, because the map
 * has already loaded the same file into the browser's cache.
 */
export const isOnSaudiLand = async (point: LatLng): Promise<boolean> =>
  isInsideSaudiOutline(await (await fetch(SHAPES_URL)).json(), point);
