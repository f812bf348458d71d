import { getDistanceBetween } from '@/app/core/helpers';
import type { LocationInput } from '@/app/domain';
import { strings } from '@/app/texts';

export interface DevicePosition {
  latitude: number;
  longitude: number;
}

const FARTHEST = 20000;

/** Nothing for what is too far away to go and see. */
export function getDistanceText({ lat, lng }: LocationInput, from: DevicePosition) {
  const metres = Math.round(getDistanceBetween({ latitude: lat, longitude: lng }, from) / 10) * 10;
  if (metres > FARTHEST) return undefined;
  return metres > 1000 ? `(${metres / 1000} ${strings('km')})` : `(${metres} ${strings('m')})`;
}
