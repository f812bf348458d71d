import type { Variables } from '@/contract/document';
import { ask, order } from '../../ask';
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
  order('auth', UPSERT_EXTENDED_LISTING, ({ Listing }) => Listing.upsertListingExtendedDetails, variables);

export const fetchAttachments = (variables: { listing_id: number }) =>
  ask('auth', GET_ATTACHMENTS, ({ Listing }) => Listing.getAttachments, variables);

export const addAttachment = (variables: Variables<'ADD_ATTACHMENT'>) =>
  order('auth', ADD_ATTACHMENT, ({ Listing }) => Listing.addAttachment, variables);

export const updateAttachment = (variables: Variables<'UPDATE_ATTACHMENT'>) =>
  order('auth', UPDATE_ATTACHMENT, ({ Listing }) => Listing.updateAttachment, variables);

export const deleteAttachment = (variables: { attachment_id: string }) =>
  order('auth', DELETE_ATTACHMENT, ({ Listing }) => Listing.deleteAttachment, variables);

export const addDelegation = (variables: Variables<'ADD_LISTING_DELEGATION'>) =>
  order('auth', ADD_LISTING_DELEGATION, ({ Listing }) => Listing.addDelegation, variables);

/** The licence is checked with the authority. */
export const addGroupHousing = (variables: Variables<'ADD_GROUP_HOUSING'>) =>
  order('auth', ADD_GROUP_HOUSING, ({ Listing }) => Listing.addGroupHousing, variables);

export const getBoostingOptions = (category: number) =>
  ask('auth', BOOSTING_OPTIONS, ({ Listing }) => Listing.boostingOptions, { category });

export const pauseBoostingAd = (id: number) =>
  order('auth', PAUSE_BOOSTED, ({ Listing }) => Listing.pauseBoosted, { id });

export const resumeBoostingAd = (id: number) =>
  order('auth', RESUME_BOOSTED, ({ Listing }) => Listing.resumeBoosted, { id });

export const getListingFullStats = (id: number) =>
  ask('auth', GET_FULL_STATS, ({ Listing }) => Listing.full_stats, { id });

export const logListingSpaceFeesActions = (variables: Variables<'LOG_LISTING_SPACE_FEES_ACTIONS'>) =>
  ask('auth', LOG_LISTING_SPACE_FEES_ACTIONS, ({ Listing }) => Listing.logListingSpaceFeesActions, variables);

/** The server then sends the owner a code for `verifyIdentityOtp`. */
export const verifyIdentity = (variables: { listing_id: number }) =>
  order('auth', VERIFY_IDENTITY, ({ User }) => User.verifyIdentity, variables);

/** Only `false` says that the code is wrong. */
export const verifyIdentityOtp = (variables: { otp: string }) =>
  order('auth', VERIFY_IDENTITY_OTP, ({ User }) => User.verifyIdentityOtp !== false, variables);

/** With the owner's phone number the server sends them the request itself, without it we get the link. */
export const shareUniqueListingOwnerLink = (variables: Variables<'SHARE_UNIQUE_LISTING_OWNER_LINK'>) =>
  order(
    'auth',
    SHARE_UNIQUE_LISTING_OWNER_LINK,
    ({ User }) => ({ url: User.shareUniqueListingOwnerLink }),
    variables,
  );

export const fetchUniqueListings = () =>
  ask('auth', GET_UNIQUE_LISTINGS, ({ Listing }) => Listing.getMyUniqueListings);
