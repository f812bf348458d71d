import type { Position, PositionOptions } from './types';

const toPosition = ({ coords }: GeolocationPosition): Position => ({
  lat: coords.latitude,
  lng: coords.longitude,
  accuracy: coords.accuracy,
});

const toPositionOptions = ({ highAccuracy, timeout, maximumAge }: PositionOptions) => ({
  enableHighAccuracy: highAccuracy,
  ...(timeout !== undefined && { timeout }),
  ...(maximumAge !== undefined && { maximumAge }),
});

export const getPosition = (options: PositionOptions = {}): Promise<Position> =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      (position) => resolve(toPosition(position)),
      (error) => reject(new Error(error.message)),
      toPositionOptions(options),
    );
  });

// Browsers ask the user themselves.
export const turnOnLocation = async () => {};
