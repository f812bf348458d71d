import * as Location from 'expo-location';
import type { Position, PositionOptions } from './types';

export type { Position, PositionOptions } from './types';

const optionsOf = ({ highAccuracy }: PositionOptions): Location.LocationOptions => ({
  accuracy: highAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced,
  // Every search asks for the position: the system's dialog would come up over each of them.
  mayShowUserSettingsDialog: false,
});

const toPosition = ({ coords }: Location.LocationObject): Position => ({
  lat: coords.latitude,
  lng: coords.longitude,
  accuracy: coords.accuracy,
});

/** The permission must have been granted before. */
export async function getPosition(options: PositionOptions = {}): Promise<Position> {
  const { maximumAge, timeout } = options;
  const last = maximumAge ? await Location.getLastKnownPositionAsync({ maxAge: maximumAge }) : null;
  if (last) return toPosition(last);

  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    if (timeout) timer = setTimeout(() => reject(new Error('No position in time')), timeout);
  });
  try {
    return toPosition(await Promise.race([Location.getCurrentPositionAsync(optionsOf(options)), late]));
  } finally {
    clearTimeout(timer);
  }
}
