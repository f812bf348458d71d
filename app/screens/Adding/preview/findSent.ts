import { findOwnListing, isCreatedSince } from '@/app/api/listing';
import type { NewListingState } from '@/app/state';

type Sent = NonNullable<NewListingState['sent']>;
type Place = NonNullable<NewListingState['location']>;

// A server may round what it keeps.
const TEN_METRES = 0.0001;
const isSamePlace = (one: Place, other: Place) =>
  Math.abs(one.lat - other.lat) + Math.abs(one.lng - other.lng) < TEN_METRES;

/**
 * The number of the listing that an earlier try has created, if it has. Stored photos have names of
 * their own; without any, place, price and area tell it from others.
 */
export async function findSent({ id, at, listing: { imgs, location, price, area } }: Sent) {
  if (id || !location) return id;
  const found = await findOwnListing((own) => {
    if (!isCreatedSince(own, at)) return false;
    if (imgs?.length) return imgs.some((name) => own.imgs?.includes(name));
    return isSamePlace(own.location, location) && own.price === price && (own.area || 0) === (area || 0);
  });
  return found?.id;
}
