// What the server keeps. The files that make it need each other's types.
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
  /** Texts and pictures are written when somebody looks. */
  isWritten?: boolean;
  /** How roughly the place of a private one is shown. */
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
