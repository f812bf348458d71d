import * as Location from 'expo-location';
import type { Position, PositionOptions } from './types';

const toLocationOptions = ({ highAccuracy }: PositionOptions): Location.LocationOptions => ({
  accuracy: highAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced,
  // Don't let Android ask the user to turn on location: searches need the position too, so the dialog would
  // appear on every search.
  mayShowUserSettingsDialog: false,
});

const toPosition = ({ coords }: Location.LocationObject): Position => ({
  lat: coords.latitude,
  lng: coords.longitude,
  accuracy: coords.accuracy,
});

/** Returns the device's position. Request the location permission first. */
export async function getPosition(options: PositionOptions = {}): Promise<Position> {
  const { maximumAge, timeout } = options;
  const lastPosition = maximumAge ? await Location.getLastKnownPositionAsync({ maxAge: maximumAge }) : null;
  if (lastPosition) return toPosition(lastPosition);

  let timer: ReturnType<typeof setTimeout> | undefined;
  const timedOut = new Promise<never>((_, reject) => {
    if (timeout) timer = setTimeout(() => reject(new Error('Getting the position timed out')), timeout);
  });
  try {
    return toPosition(
      await Promise.race([Location.getCurrentPositionAsync(toLocationOptions(options)), timedOut]),
    );
  } finally {
    clearTimeout(timer);
  }
}
