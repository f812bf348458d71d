import { asList } from '@/app/core/helpers';
import { formatListingInput } from '@/app/domain';
import type { IncrementTypes } from '@/contract/generated';
import { type ApiResult, runMutation, runQuery } from '../../graphql';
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

export const getById = (listingId: number) =>
  runQuery('open', GET_LISTING, ({ Listing }) => Listing.get, { id: listingId });

export const createList = (input: Draft) =>
  runMutation('auth', CREATE_LIST, ({ Listing }) => Listing.create, { data: formatListingInput(input) });

export const updateList = ({ id, input }: { id: number; input: Draft }) =>
  runMutation('auth', UPDATE_LIST, ({ Listing }) => Listing.update, { id, data: formatListingInput(input) });

type MyListing = NonNullable<ApiResult<typeof getMyListings>['listings']>[number];

/**
 * Returns the first match among the newest listings of the signed-in user. Check this before creating a
 * listing again: if the response was lost, the listing may already exist.
 */
export async function findAmongMyNewestListings(isMatch: (listing: MyListing) => boolean) {
  const newest = await getMyListings({ offset: 0 });
  return asList(newest?.listings).find(isMatch);
}

export const getListingDetails = (listingId: number) =>
  runQuery('auth', GET_LISTING_DETAILS, ({ Listing }) => Listing.getFullDetails, { id: listingId });

export type ListingFullDetails = ApiResult<typeof getListingDetails>;

export const refresh = (listingId: number) =>
  runMutation('auth', REFRESH_LISTING, ({ Listing }) => Listing.refresh, { id: listingId });

export const setClose = (listingId: number) =>
  runMutation('auth', CLOSE_LISTING, ({ Listing }) => Listing.close, { id: listingId });

export const reOpen = (listingId: number) =>
  runMutation('auth', REOPEN_LISTING, ({ Listing }) => Listing.reOpen, { id: listingId });

export const increment = (variables: { id: number; type: IncrementTypes }) =>
  runQuery('open', INCREMENT_LISTING, ({ Listing }) => Listing.increment, variables);

export const getUniqueListingFee = () =>
  runQuery('auth', GET_UNIQUE_LISTING_FEE, ({ Listing }) => Listing.getUniqueListingFee);

export const reportUniqueListing = (variables: { listing_id: number; reported_listing_id: number }) =>
  runMutation('auth', REPORT_UNIQUE_LISTING, ({ Listing }) => Listing.reportUniqueListing, variables);
