import { isCreatedSince } from '@/app/api/listing';
import { asList } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { findPrivateListing, type NewPrivateListing, submitPrivateListing } from './operations';

// When which of them was first sent, and by whom. It outlives the page: the same may be typed again.
const sent = new Map<string, number>();

/** Does not send what an earlier try has brought to the server, though its answer was lost. */
export async function submitOnce(listing: NewPrivateListing, userId?: number) {
  const key = JSON.stringify([userId, listing]);
  const earlier = sent.get(key);
  const isThere = async (time: number) =>
    asList((await findPrivateListing())?.listings).some(
      (own) =>
        own.user_id === userId &&
        own.category === listing.category &&
        own.price === listing.price &&
        isCreatedSince(own, time),
    );
  sent.set(key, earlier ?? Date.now());
  const thanks =
    earlier && (await isThere(earlier)) ? strings('request_sent') : await submitPrivateListing(listing);
  sent.delete(key);
  return thanks;
}
