import type { ListingExtendedDetails, User } from '@/app/domain';
import type {
  CreateReviewMutationVariables,
  FinancingTexts,
  ReportAdMutationVariables,
  ReportAnnoyingCallMutationVariables,
} from '@/contract/generated';
import { ask } from '../ask';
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

const count = ['Listing', 'increment'] as const;

export const incrementViews = ({ id }: { id: number }) =>
  ask<boolean>('open', count, INCREMENT_VIEWS, { id });
export const incrementCalls = (id: number) => ask<boolean>('open', count, INCREMENT_LISTING_CALLS, { id });
export const shared = (id: number) => ask<boolean>('open', count, SHARED_LISTING, { id });

export const getViews = (id = 0) => ask<number>('open', ['Listing', 'views'], LISTING_VIEWS, { id });

export const getExtendedListingDetails = (id: number) =>
  ask<ListingExtendedDetails>(
    'open',
    ['Listing', 'getListingExtendedDetails'],
    GET_LISTING_EXTENDED_DETAILS,
    { id },
  );

export const getGenericLoanText = () =>
  ask<{ financing_texts: FinancingTexts | null }>('open', ['Info', 'configurations'], GET_GENERIC_LOAN_TEXT);

/** The advertiser's number for a call, or for WhatsApp. */
export const getPhoneAsStringAsync = (variables: { id: number; whatsapp: boolean }) =>
  ask<string>('auth', ['Listing', 'getPhoneAsString'], GET_PHONE_AS_STRING, variables);

/** The address that plays a stored video. */
export const getVideoAccess = (fileName: string) =>
  ask<string>('auth', ['User', 'getVideoAccess'], USER_GET_VIDEO_ACCESS, { fileName });

export const createFav = ({ id }: { id: number }) =>
  ask<User>('auth', ['User', 'createFav'], USER_CREATE_FAV, { fav: id });

export const deleteFav = ({ id }: { id: number }) =>
  ask<User>('auth', ['User', 'deleteFav'], USER_DELETE_FAV, { fav: id });

export const addSelfCRM = (variables: { id: number; user_id: number }) =>
  ask<boolean>('auth', ['User', 'addSelfCRM'], USER_ADD_SELF_CRM, variables);

export const followSimilarListings = (variables: { listing_id: number }) =>
  ask<boolean>('auth', ['User', 'followSimilarListings'], FOLLOW_SIMILAR_LISTINGS, variables);

export const unFollowSimilarListings = (variables: { listing_id: number }) =>
  ask<boolean>('auth', ['User', 'unfollowSimilarListings'], UNFOLLOW_SIMILAR_LISTINGS, variables);

/** Of the advertiser; the chosen reasons are joined by commas. */
export const createReview = (variables: CreateReviewMutationVariables) =>
  ask<boolean>('auth', ['Review', 'create'], CREATE_REVIEW, variables);

export const reportAd = (variables: ReportAdMutationVariables) =>
  ask<boolean>('auth', ['Report', 'create'], REPORT_AD, variables);

export const reportAnnoyingCall = (variables: ReportAnnoyingCallMutationVariables) =>
  ask<boolean>('auth', ['Report', 'reportAnnoyingCall'], REPORT_ANNOYING_CALL, variables);
