// Types of the stored records. They share one file, because separate files would import each other.
import type { Listing, Point, User, WhereInput } from '@/contract/generated/server';

export type Person = Omit<User, 'user_id' | 'phone' | 'name'> & {
  user_id: number;
  phone: number;
  name: string;
  passwordHash?: string;
  city: number;
};

export type StoredListing = Listing & {
  create_time: number;
  refresh: number;
  price: number;
  area: number;
  status: number;
  published: number;
  city_id: number;
  district_id: number;
  user_id: number;
  location: Point;
  /** Whether the sample texts and pictures exist. They are generated when the listing is first read. */
  hasGeneratedContent?: boolean;
  /** How precisely a private listing's location is shown: "accurate", "small" or "big". */
  location_circle_radius?: string;
};

export interface StoredFile {
  type: string;
  bytes: Buffer;
}

export interface StoredRequest {
  user_search_id: number;
  user_id: number;
  create_time: number;
  expiration_time: number;
  category: number;
  location: Point;
  where: WhereInput | null;
  description: string;
}
