import type { Variables } from '@/contract/document';
import { runMutation, runQuery } from '../../graphql';
import {
  CREATE_REVIEW,
  FOLLOW_SIMILAR_LISTINGS,
  GET_GENERIC_LOAN_TEXT,
  GET_LISTING_EXTENDED_DETAILS,
  GET_PHONE_AS_STRING,
  INCREMENT_LISTING_CALLS,
  INCREMENT_VIEWS,
  LISTING_VIEWS,
  REPORT_AD,
  REPORT_ANNOYING_CALL,
  SHARED_LISTING,
  UNFOLLOW_SIMILAR_LISTINGS,
  USER_ADD_SELF_CRM,
  USER_CREATE_FAV,
  USER_DELETE_FAV,
  USER_GET_VIDEO_ACCESS,
} from './documents';

export const incrementViews = ({ id }: { id: number }) =>
  runQuery('open', INCREMENT_VIEWS, ({ Listing }) => Listing.increment, { id });
export const incrementCalls = (listingId: number) =>
  runQuery('open', INCREMENT_LISTING_CALLS, ({ Listing }) => Listing.increment, { id: listingId });
export const shared = (listingId: number) =>
  runQuery('open', SHARED_LISTING, ({ Listing }) => Listing.increment, { id: listingId });

export const getViews = (listingId = 0) =>
  runQuery('open', LISTING_VIEWS, ({ Listing }) => Listing.views, { id: listingId });

export const getExtendedListingDetails = (listingId: number) =>
  runQuery('open', GET_LISTING_EXTENDED_DETAILS, ({ Listing }) => Listing.getListingExtendedDetails, {
    id: listingId,
  });

export const getGenericLoanText = () =>
  runQuery('open', GET_GENERIC_LOAN_TEXT, ({ Info }) => Info.configurations);

/** Fetches the advertiser's phone number, for a call or for WhatsApp. */
export const getPhoneAsStringAsync = (variables: { id: number; whatsapp: boolean }) =>
  runQuery('auth', GET_PHONE_AS_STRING, ({ Listing }) => Listing.getPhoneAsString, variables);

/** Fetches the URL for playing a stored video. */
export const getVideoAccess = (fileName: string) =>
  runQuery('auth', USER_GET_VIDEO_ACCESS, ({ User }) => User.getVideoAccess, { fileName });

export const createFav = ({ id }: { id: number }) =>
  runMutation('auth', USER_CREATE_FAV, ({ User }) => User.createFav, { fav: id });

export const deleteFav = ({ id }: { id: number }) =>
  runMutation('auth', USER_DELETE_FAV, ({ User }) => User.deleteFav, { fav: id });

/**
 * Adds the user to the advertiser's CRM after a call. Shows no errors, because the user didn't request this.
 */
export const addSelfCRM = (variables: { id: number; user_id: number }) =>
  runQuery('auth', USER_ADD_SELF_CRM, ({ User }) => User.addSelfCRM, variables, { showErrors: false });

export const followSimilarListings = (variables: { listing_id: number }) =>
  runMutation('auth', FOLLOW_SIMILAR_LISTINGS, ({ User }) => User.followSimilarListings, variables);

export const unFollowSimilarListings = (variables: { listing_id: number }) =>
  runMutation('auth', UNFOLLOW_SIMILAR_LISTINGS, ({ User }) => User.unfollowSimilarListings, variables);

/** Creates a review of the advertiser. Expects the chosen reasons as one text, separated by commas. */
export const createReview = (variables: Variables<'CREATE_REVIEW'>) =>
  runMutation('auth', CREATE_REVIEW, ({ Review }) => Review.create, variables);

export const reportAd = (variables: Variables<'REPORT_AD'>) =>
  runQuery('auth', REPORT_AD, ({ Report }) => Report.create, variables);

export const reportAnnoyingCall = (variables: Variables<'REPORT_ANNOYING_CALL'>) =>
  runMutation('auth', REPORT_ANNOYING_CALL, ({ Report }) => Report.reportAnnoyingCall, variables);
