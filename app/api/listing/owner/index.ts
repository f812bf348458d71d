import type { Variables } from '@/contract/document';
import { runMutation, runQuery } from '../../graphql';
import {
  ADD_ATTACHMENT,
  ADD_GROUP_HOUSING,
  ADD_LISTING_DELEGATION,
  BOOSTING_OPTIONS,
  DELETE_ATTACHMENT,
  GET_ATTACHMENTS,
  GET_FULL_STATS,
  GET_UNIQUE_LISTINGS,
  LOG_LISTING_SPACE_FEES_ACTIONS,
  PAUSE_BOOSTED,
  RESUME_BOOSTED,
  SHARE_UNIQUE_LISTING_OWNER_LINK,
  UPDATE_ATTACHMENT,
  UPSERT_EXTENDED_LISTING,
  VERIFY_IDENTITY,
  VERIFY_IDENTITY_OTP,
} from './documents';

export const upsertExtendedListing = (variables: Variables<'UPSERT_EXTENDED_LISTING'>) =>
  runMutation(
    'auth',
    UPSERT_EXTENDED_LISTING,
    ({ Listing }) => Listing.upsertListingExtendedDetails,
    variables,
  );

export const fetchAttachments = (variables: { listing_id: number }) =>
  runQuery('auth', GET_ATTACHMENTS, ({ Listing }) => Listing.getAttachments, variables);

export const addAttachment = (variables: Variables<'ADD_ATTACHMENT'>) =>
  runMutation('auth', ADD_ATTACHMENT, ({ Listing }) => Listing.addAttachment, variables);

export const updateAttachment = (variables: Variables<'UPDATE_ATTACHMENT'>) =>
  runMutation('auth', UPDATE_ATTACHMENT, ({ Listing }) => Listing.updateAttachment, variables);

export const deleteAttachment = (variables: { attachment_id: string }) =>
  runMutation('auth', DELETE_ATTACHMENT, ({ Listing }) => Listing.deleteAttachment, variables);

export const addDelegation = (variables: Variables<'ADD_LISTING_DELEGATION'>) =>
  runMutation('auth', ADD_LISTING_DELEGATION, ({ Listing }) => Listing.addDelegation, variables);

/** Adds a group-housing license to a listing. The server checks the license with the authority. */
export const addGroupHousing = (variables: Variables<'ADD_GROUP_HOUSING'>) =>
  runMutation('auth', ADD_GROUP_HOUSING, ({ Listing }) => Listing.addGroupHousing, variables);

export const getBoostingOptions = (category: number) =>
  runQuery('auth', BOOSTING_OPTIONS, ({ Listing }) => Listing.boostingOptions, { category });

export const pauseBoostingAd = (listingId: number) =>
  runMutation('auth', PAUSE_BOOSTED, ({ Listing }) => Listing.pauseBoosted, { id: listingId });

export const resumeBoostingAd = (listingId: number) =>
  runMutation('auth', RESUME_BOOSTED, ({ Listing }) => Listing.resumeBoosted, { id: listingId });

export const getListingFullStats = (listingId: number) =>
  runQuery('auth', GET_FULL_STATS, ({ Listing }) => Listing.full_stats, { id: listingId });

export const logListingSpaceFeesActions = (variables: Variables<'LOG_LISTING_SPACE_FEES_ACTIONS'>) =>
  runQuery(
    'auth',
    LOG_LISTING_SPACE_FEES_ACTIONS,
    ({ Listing }) => Listing.logListingSpaceFeesActions,
    variables,
  );

/**
 * Starts the identity check of a listing's owner. The server sends the owner a code for `verifyIdentityOtp`.
 */
export const verifyIdentity = (variables: { listing_id: number }) =>
  runMutation('auth', VERIFY_IDENTITY, ({ User }) => User.verifyIdentity, variables);

/**
 * Checks the code that `verifyIdentity` has sent. Only `false` in the response means that the code is wrong.
 */
export const verifyIdentityOtp = (variables: { otp: string }) =>
  runMutation('auth', VERIFY_IDENTITY_OTP, ({ User }) => User.verifyIdentityOtp !== false, variables);

/**
 * Asks the owner of a listing to confirm it. With the owner's phone number, the server sends the request.
 * Without the number, returns a link to share with the owner.
 */
export const shareUniqueListingOwnerLink = (variables: Variables<'SHARE_UNIQUE_LISTING_OWNER_LINK'>) =>
  runMutation(
    'auth',
    SHARE_UNIQUE_LISTING_OWNER_LINK,
    ({ User }) => ({ url: User.shareUniqueListingOwnerLink }),
    variables,
  );

export const fetchUniqueListings = () =>
  runQuery('auth', GET_UNIQUE_LISTINGS, ({ Listing }) => Listing.getMyUniqueListings);
