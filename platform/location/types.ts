export interface Position {
  lat: number;
  lng: number;
  accuracy: number | null;
}

/** Times in milliseconds. */
export interface PositionOptions {
  highAccuracy?: boolean;
  timeout?: number;
  maximumAge?: number;
}
