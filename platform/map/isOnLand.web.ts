import { isInCountry } from './countryLand';
import { SHAPES_FILE } from './look';
import type { LatLng } from './types';

/** The map has loaded the file before: the browser holds it. */
export const isOnLand = async (point: LatLng): Promise<boolean> =>
  isInCountry(await (await fetch(SHAPES_FILE)).json(), point);
