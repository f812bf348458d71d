import { isCreatedSince } from '@/app/api/createWithoutDuplicates';
import { findAmongMyNewestListings } from '@/app/api/listing';
import { isSameLocation } from '@/app/core/helpers';
import type { NewListingState } from '@/app/state';

type PublishAttempt = NonNullable<NewListingState['sent']>;

/**
 * Returns the id of the listing that an earlier attempt to publish has created, if any. Recognizes the
 * listing by its photos, or without photos by its place, price, and area. Returns undefined if all photos of
 * the draft have been replaced since then, because the draft is then a different listing.
 */
export async function findPublishedListingId(
  { id, at, listing }: PublishAttempt,
  { imgs: currentImgs }: PublishAttempt['listing'],
) {
  const { imgs, location, price, area } = listing;
  if (imgs?.length && currentImgs?.length && !currentImgs.some((name) => imgs.includes(name)))
    return undefined;
  if (id || !location) return id;
  const match = await findAmongMyNewestListings((candidate) => {
    if (!isCreatedSince(candidate, at)) return false;
    if (imgs?.length) return imgs.some((name) => candidate.imgs?.includes(name));
    return (
      isSameLocation(candidate.location, location) &&
      candidate.price === price &&
      (candidate.area || 0) === (area || 0)
    );
  });
  return match?.id;
}
