import { formatListingInput } from '@/app/domain';
import type { IncrementTypes, ListingExtendedDetailsInput } from '@/contract/generated';
import { ask, type Found } from '../ask';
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

export const getById = (id: number) => ask('open', GET_LISTING, ({ Listing }) => Listing.get, { id });

export const createList = (input: Draft) =>
  ask('auth', CREATE_LIST, ({ Listing }) => Listing.create, { data: formatListingInput(input) });

export const updateList = ({ id, input }: { id: number; input: Draft }) =>
  ask('auth', UPDATE_LIST, ({ Listing }) => Listing.update, { id, data: formatListingInput(input) });

export const getListingDetails = (id: number) =>
  ask('auth', GET_LISTING_DETAILS, ({ Listing }) => Listing.getFullDetails, { id });

export type ListingFullDetails = Found<typeof getListingDetails>;

interface ListingWithDeed {
  listing: Draft;
  deedsDetail: ListingExtendedDetailsInput;
  /** An earlier try has created it: the rest is done for that one, with what was changed since. */
  createdId?: number;
  onCreated?: (id: number) => void;
}

/** Creates a listing and stores on it what its deed says. When a later step fails, the listing stays. */
export async function createListAndFetchDetail({
  listing: draft,
  deedsDetail,
  createdId,
  onCreated,
}: ListingWithDeed) {
  const listing = await (createdId ? updateList({ id: createdId, input: draft }) : createList(draft));
  if (!listing) return null;
  onCreated?.(listing.id);
  const listingDetails = await getListingDetails(listing.id);
  const upsertResult = await upsertExtendedListing({ id: listing.id, details: deedsDetail });
  return { listingDetails, listing, upsertResult };
}

export const refresh = (id: number) => ask('auth', REFRESH_LISTING, ({ Listing }) => Listing.refresh, { id });

export const setClose = (id: number) => ask('auth', CLOSE_LISTING, ({ Listing }) => Listing.close, { id });

export const reOpen = (id: number) => ask('auth', REOPEN_LISTING, ({ Listing }) => Listing.reOpen, { id });

export const increment = (variables: { id: number; type: IncrementTypes }) =>
  ask('open', INCREMENT_LISTING, ({ Listing }) => Listing.increment, variables);

export const getUniqueListingFee = () =>
  ask('auth', GET_UNIQUE_LISTING_FEE, ({ Listing }) => Listing.getUniqueListingFee);

export const reportUniqueListing = (variables: { listing_id: number; reported_listing_id: number }) =>
  ask('auth', REPORT_UNIQUE_LISTING, ({ Listing }) => Listing.reportUniqueListing, variables);
