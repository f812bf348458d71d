import { createList, getListingDetails, updateList, upsertExtendedListing } from '@/app/api/listing';
import { formatListingInput } from '@/app/domain';
import { fetchAuthState, type ListingDraft, restartSearch } from '@/app/state';
import type { ListingExtendedDetailsInput } from '@/contract/generated';
import { findPublishedListingId } from './findPublishedListingId';

/** Saves the deed of a new listing. Returns the fee that the server requires for the listing. */
async function saveDeed(id: number, details: ListingExtendedDetailsInput) {
  // Reload the user, because this may be the user's first listing. The map shows notices about license
  // requests only to users who have listings.
  fetchAuthState();
  const listing = await getListingDetails(id);
  await upsertExtendedListing({ id, details });
  return listing?.listing_space_fees?.transaction_type;
}

/**
 * Publishes a draft as one listing. If an earlier attempt has already created the listing, only updates it.
 * The caller clears the draft afterwards.
 */
export async function publishListingDraft(draft: ListingDraft, input: Readonly<Record<string, unknown>>) {
  const { sent: earlierAttempt, validatedDeedDetails: deed } = draft.read();
  const content = formatListingInput(input);
  const id = earlierAttempt && (await findPublishedListingId(earlierAttempt, content));
  const sent = { at: Date.now(), listing: content, id };
  draft.set({ sent });

  const listing = await (id ? updateList({ id, input }) : createList(input));
  restartSearch();
  draft.set({ sent: { ...sent, id: listing.id } });
  const fee = deed && (await saveDeed(listing.id, deed));
  draft.set({ sent: { ...sent, id: listing.id, isPublished: true } });
  return { listing, hasDeed: Boolean(deed), fee };
}
