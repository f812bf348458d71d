import { isCreatedSince } from '@/app/api/createOnce';
import { findOwnListing } from '@/app/api/listing';
import { isSamePlace } from '@/app/core/helpers';
import type { NewListingState } from '@/app/state';

type Sent = NonNullable<NewListingState['sent']>;

/**
 * The number of the listing that an earlier try has created, if it has. Stored photos have names of
 * their own; without any, place, price and area tell it from others. A draft that was left since and
 * has none of them any more is another home.
 */
export async function findSent({ id, at, listing }: Sent, { imgs: kept }: Sent['listing']) {
  const { imgs, location, price, area } = listing;
  if (imgs?.length && kept?.length && !kept.some((name) => imgs.includes(name))) return undefined;
  if (id || !location) return id;
  const found = await findOwnListing((own) => {
    if (!isCreatedSince(own, at)) return false;
    if (imgs?.length) return imgs.some((name) => own.imgs?.includes(name));
    return isSamePlace(own.location, location) && own.price === price && (own.area || 0) === (area || 0);
  });
  return found?.id;
}
