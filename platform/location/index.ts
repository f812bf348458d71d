import { LocationManager } from '@maplibre/maplibre-react-native';
import * as Location from 'expo-location';
import type { Position, PositionOptions } from './types';

const toLocationOptions = ({ highAccuracy }: PositionOptions): Location.LocationOptions => ({
  accuracy: highAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced,
  // Don't let Android ask the user to turn on location: searches need the position too, so the dialog would
  // appear on every search.
  mayShowUserSettingsDialog: false,
});

const toPosition = ({ coords }: Pick<Location.LocationObject, 'coords'>): Position => ({
  lat: coords.latitude,
  lng: coords.longitude,
  accuracy: coords.accuracy,
});

// How old the position on the map may be, in milliseconds.
const MAX_SHOWN_AGE = 300_000;

async function findPosition(options: PositionOptions) {
  const { maximumAge } = options;
  const lastPosition = maximumAge ? await Location.getLastKnownPositionAsync({ maxAge: maximumAge }) : null;
  if (lastPosition) return lastPosition;
  try {
    return await Location.getCurrentPositionAsync(toLocationOptions(options));
  } catch (error) {
    // `expo-location` needs Google Play services, which newer Huawei phones lack. The map doesn't need them,
    // so use the position that it shows.
    const shownPosition = await LocationManager.getCurrentPosition();
    if (!shownPosition || Date.now() - shownPosition.timestamp > MAX_SHOWN_AGE) throw error;
    return shownPosition;
  }
}

/** Returns the device's position. Request the location permission first. */
export async function getPosition(options: PositionOptions = {}): Promise<Position> {
  const { timeout } = options;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timedOut = new Promise<never>((_, reject) => {
    if (timeout) timer = setTimeout(() => reject(new Error('Getting the position timed out')), timeout);
  });
  try {
    return toPosition(await Promise.race([findPosition(options), timedOut]));
  } finally {
    clearTimeout(timer);
  }
}

/** Asks the user to turn on the phone's location, if it is off. Rejects if it stays off. */
export async function turnOnLocation() {
  if (!(await Location.hasServicesEnabledAsync())) await Location.enableNetworkProviderAsync();
}
