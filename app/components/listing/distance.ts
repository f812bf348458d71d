import { getDistanceBetween } from '@/app/core/helpers';
import type { LocationInput } from '@/app/domain';
import { strings } from '@/app/texts';

export interface DevicePosition {
  latitude: number;
  longitude: number;
}

const MAX_DISTANCE = 20000;

/** Returns the distance to a place as text, or undefined if the place is more than 20 km away. */
export function getDistanceText({ lat, lng }: LocationInput, from: DevicePosition) {
  const meters = Math.round(getDistanceBetween({ latitude: lat, longitude: lng }, from) / 10) * 10;
  if (meters > MAX_DISTANCE) return undefined;
  return meters > 1000 ? `(${meters / 1000} ${strings('km')})` : `(${meters} ${strings('m')})`;
}
