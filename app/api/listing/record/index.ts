import { asList } from '@/app/core/helpers';
import { formatListingInput } from '@/app/domain';
import type { IncrementTypes } from '@/contract/generated';
import { type Found, runMutation, runQuery } from '../../graphql';
import { getMyListings } from '../../users';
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

type Draft = Readonly<Record<string, unknown>>;

export const getById = (id: number) => runQuery('open', GET_LISTING, ({ Listing }) => Listing.get, { id });

export const createList = (input: Draft) =>
  runMutation('auth', CREATE_LIST, ({ Listing }) => Listing.create, { data: formatListingInput(input) });

export const updateList = ({ id, input }: { id: number; input: Draft }) =>
  runMutation('auth', UPDATE_LIST, ({ Listing }) => Listing.update, { id, data: formatListingInput(input) });

type OwnListing = NonNullable<Found<typeof getMyListings>['listings']>[number];

/**
 * Among the user's own listings, the newest of which come first. One may be there although the
 * answer to its creation was lost: whoever would create it once more looks before.
 */
export async function findOwnListing(isMeant: (listing: OwnListing) => boolean) {
  const own = await getMyListings({ offset: 0 });
  return asList(own?.listings).find(isMeant);
}

export const getListingDetails = (id: number) =>
  runQuery('auth', GET_LISTING_DETAILS, ({ Listing }) => Listing.getFullDetails, { id });

export type ListingFullDetails = Found<typeof getListingDetails>;

export const refresh = (id: number) =>
  runMutation('auth', REFRESH_LISTING, ({ Listing }) => Listing.refresh, { id });

export const setClose = (id: number) =>
  runMutation('auth', CLOSE_LISTING, ({ Listing }) => Listing.close, { id });

export const reOpen = (id: number) =>
  runMutation('auth', REOPEN_LISTING, ({ Listing }) => Listing.reOpen, { id });

export const increment = (variables: { id: number; type: IncrementTypes }) =>
  runQuery('open', INCREMENT_LISTING, ({ Listing }) => Listing.increment, variables);

export const getUniqueListingFee = () =>
  runQuery('auth', GET_UNIQUE_LISTING_FEE, ({ Listing }) => Listing.getUniqueListingFee);

export const reportUniqueListing = (variables: { listing_id: number; reported_listing_id: number }) =>
  runMutation('auth', REPORT_UNIQUE_LISTING, ({ Listing }) => Listing.reportUniqueListing, variables);
