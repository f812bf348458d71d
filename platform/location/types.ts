export interface Position {
  lat: number;
  lng: number;
  accuracy: number | null;
}

/** `timeout` and `maximumAge` are in milliseconds. */
export interface PositionOptions {
  highAccuracy?: boolean;
  timeout?: number;
  maximumAge?: number;
}
