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
export const incrementCalls = (id: number) =>
  runQuery('open', INCREMENT_LISTING_CALLS, ({ Listing }) => Listing.increment, { id });
export const shared = (id: number) =>
  runQuery('open', SHARED_LISTING, ({ Listing }) => Listing.increment, { id });

export const getViews = (id = 0) => runQuery('open', LISTING_VIEWS, ({ Listing }) => Listing.views, { id });

export const getExtendedListingDetails = (id: number) =>
  runQuery('open', GET_LISTING_EXTENDED_DETAILS, ({ Listing }) => Listing.getListingExtendedDetails, { id });

export const getGenericLoanText = () =>
  runQuery('open', GET_GENERIC_LOAN_TEXT, ({ Info }) => Info.configurations);

/** The advertiser's number for a call, or for WhatsApp. */
export const getPhoneAsStringAsync = (variables: { id: number; whatsapp: boolean }) =>
  runQuery('auth', GET_PHONE_AS_STRING, ({ Listing }) => Listing.getPhoneAsString, variables);

/** The address that plays a stored video. */
export const getVideoAccess = (fileName: string) =>
  runQuery('auth', USER_GET_VIDEO_ACCESS, ({ User }) => User.getVideoAccess, { fileName });

export const createFav = ({ id }: { id: number }) =>
  runMutation('auth', USER_CREATE_FAV, ({ User }) => User.createFav, { fav: id });

export const deleteFav = ({ id }: { id: number }) =>
  runMutation('auth', USER_DELETE_FAV, ({ User }) => User.deleteFav, { fav: id });

/** Follows a call by itself: its user has ordered nothing that could fail. */
export const addSelfCRM = (variables: { id: number; user_id: number }) =>
  runQuery('auth', USER_ADD_SELF_CRM, ({ User }) => User.addSelfCRM, variables, { showErrors: false });

export const followSimilarListings = (variables: { listing_id: number }) =>
  runMutation('auth', FOLLOW_SIMILAR_LISTINGS, ({ User }) => User.followSimilarListings, variables);

export const unFollowSimilarListings = (variables: { listing_id: number }) =>
  runMutation('auth', UNFOLLOW_SIMILAR_LISTINGS, ({ User }) => User.unfollowSimilarListings, variables);

/** A review of the advertiser; the chosen reasons are joined by commas. */
export const createReview = (variables: Variables<'CREATE_REVIEW'>) =>
  runMutation('auth', CREATE_REVIEW, ({ Review }) => Review.create, variables);

export const reportAd = (variables: Variables<'REPORT_AD'>) =>
  runQuery('auth', REPORT_AD, ({ Report }) => Report.create, variables);

export const reportAnnoyingCall = (variables: Variables<'REPORT_ANNOYING_CALL'>) =>
  runMutation('auth', REPORT_ANNOYING_CALL, ({ Report }) => Report.reportAnnoyingCall, variables);
