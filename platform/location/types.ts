export type Position = { lat: number; lng: number; accuracy: number | null };

/** Times in milliseconds. */
export type PositionOptions = { highAccuracy?: boolean; timeout?: number; maximumAge?: number };
