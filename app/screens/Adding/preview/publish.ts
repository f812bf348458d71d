import { createList, getListingDetails, updateList, upsertExtendedListing } from '@/app/api/listing';
import { formatListingInput } from '@/app/domain';
import { type Draft, fetchAuthState, searchAgain } from '@/app/state';
import type { ListingExtendedDetailsInput } from '@/contract/generated';
import { findSent } from './findSent';

/** Gives the fee that the server asks for such a listing. */
async function storeDeed(id: number, details: ListingExtendedDetailsInput) {
  // The map tells of licenses to whoever has listings, which this may be the first of.
  fetchAuthState();
  const listing = await getListingDetails(id);
  await upsertExtendedListing({ id, details });
  return listing?.listing_space_fees?.transaction_type;
}

/**
 * One draft makes one listing: what an earlier try has created is only brought up to date. Whoever
 * has gone on from it empties the draft.
 */
export async function publish(draft: Draft, input: Readonly<Record<string, unknown>>) {
  const { sent: earlier, validatedDeedDetails: deed } = draft.read();
  const content = formatListingInput(input);
  const id = earlier && (await findSent(earlier, content));
  const sent = { at: Date.now(), listing: content, id };
  draft.set({ sent });

  const listing = await (id ? updateList({ id, input }) : createList(input));
  searchAgain();
  draft.set({ sent: { ...sent, id: listing.id } });
  const fee = deed && (await storeDeed(listing.id, deed));
  draft.set({ sent: { ...sent, id: listing.id, isPublished: true } });
  return { listing, hasDeed: Boolean(deed), fee };
}
