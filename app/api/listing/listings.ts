import { formatListingInput, type Listing } from '@/app/domain';
import type { ListingExtendedDetailsInput, ListingFullDetails, TransactionType } from '@/contract/generated';
import { ask } from '../ask';
import {
  CLOSE_LISTING,
  CREATE_LIST,
  GET_LISTING,
  GET_LISTING_DETAILS,
  GET_UNIQUE_LISTING_FEE,
  INCREMENT_LISTING,
  REFRESH_LISTING,
  REOPEN_LISTING,
  REPORT_UNIQUE_LISTING,
  UPDATE_LIST,
} from './documents';
import { upsertExtendedListing } from './owner';

type Draft = Readonly<Record<string, unknown>>;

export const getById = (id: number) => ask<Listing>('open', ['Listing', 'get'], GET_LISTING, { id });

export const createList = (input: Draft) =>
  ask<Listing>('auth', ['Listing', 'create'], CREATE_LIST, { data: formatListingInput(input) });

export const updateList = ({ id, input }: { id: number; input: Draft }) =>
  ask<Listing>('auth', ['Listing', 'update'], UPDATE_LIST, { id, data: formatListingInput(input) });

export const getListingDetails = (id: number) =>
  ask<ListingFullDetails>('auth', ['Listing', 'getFullDetails'], GET_LISTING_DETAILS, { id });

/** Creates a listing and stores on it what its deed says. When a later step fails, the listing stays. */
export async function createListAndFetchDetail({
  listing: draft,
  deedsDetail,
}: {
  listing: Draft;
  deedsDetail: ListingExtendedDetailsInput;
}) {
  const listing = await createList(draft);
  if (!listing) throw new Error('The listing was not created');
  const listingDetails = await getListingDetails(listing.id);
  const upsertResult = await upsertExtendedListing({ id: listing.id, details: deedsDetail });
  return { listingDetails, listing, upsertResult };
}

export const refresh = (id: number) => ask<Listing>('auth', ['Listing', 'refresh'], REFRESH_LISTING, { id });

export const setClose = (id: number) =>
  ask<{ id: number }>('auth', ['Listing', 'close'], CLOSE_LISTING, { id });

export const reOpen = (id: number) => ask<Listing>('auth', ['Listing', 'reOpen'], REOPEN_LISTING, { id });

export type ListingCounter =
  'msgs' | 'videos' | 'location' | 'answers' | 'phone_views' | `session_${number}_seconds`;

export const increment = ({ id, type }: { id: number; type: ListingCounter }) =>
  ask<boolean>('open', ['Listing', 'increment'], INCREMENT_LISTING, { id, type });

export const getUniqueListingFee = () =>
  ask<TransactionType>('auth', ['Listing', 'getUniqueListingFee'], GET_UNIQUE_LISTING_FEE);

export const reportUniqueListing = (variables: { listing_id: number; reported_listing_id: number }) =>
  ask<boolean>('auth', ['Listing', 'reportUniqueListing'], REPORT_UNIQUE_LISTING, variables);
