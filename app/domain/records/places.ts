import type { LocationInput } from './listing';

export interface Bounds {
  northEast: LocationInput;
  southWest: LocationInput;
}

interface Place {
  name: string;
  name_en: string;
  title: string | null;
  uri: string | null;
  path: string | null;
  count: number | null;
}

export interface City extends Place {
  city_id: number;
  /** Whether the city is divided into directions. */
  directions: boolean | null;
  bounds: Bounds;
}

export interface Direction extends Place {
  direction_id: number;
  bounds: Bounds;
}

export interface District extends Place {
  district_id: number;
}

export interface DistrictBoundsInfo {
  district_id: number;
  city_id: number;
  name: string;
  en_name: string;
  bounds: Bounds;
}

export interface PlacePrediction {
  description: string;
  place_id: string;
}

/** The bounds of a predicted place; their corners are spelt differently. */
export interface PlaceBounds {
  northeast: LocationInput;
  southwest: LocationInput;
}
