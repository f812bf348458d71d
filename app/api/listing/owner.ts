import type { Listing, ListingExtendedDetails, UniqueListing } from '@/app/domain';
import type {
  AddAttachmentMutationVariables,
  Attachment,
  AttachmentInput,
  BoostingOption,
  ListingExtendedDetailsInput,
  ListingFullStats,
} from '@/contract/generated';
import { ask } from '../ask';
import {
  ADD_ATTACHMENT,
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

export const upsertExtendedListing = (variables: { id: number; details: ListingExtendedDetailsInput }) =>
  ask<ListingExtendedDetails>(
    'auth',
    ['Listing', 'upsertListingExtendedDetails'],
    UPSERT_EXTENDED_LISTING,
    variables,
  );

export const fetchAttachments = (variables: { listing_id: number }) =>
  ask<Attachment[]>('auth', ['Listing', 'getAttachments'], GET_ATTACHMENTS, variables);

export const addAttachment = (variables: AddAttachmentMutationVariables) =>
  ask<Attachment>('auth', ['Listing', 'addAttachment'], ADD_ATTACHMENT, variables);

export const updateAttachment = (variables: { attachment_id: string; attachment: AttachmentInput }) =>
  ask<Attachment>('auth', ['Listing', 'updateAttachment'], UPDATE_ATTACHMENT, variables);

export const deleteAttachment = (variables: { attachment_id: string }) =>
  ask<boolean>('auth', ['Listing', 'deleteAttachment'], DELETE_ATTACHMENT, variables);

export const addDelegation = (variables: {
  listing_id: number;
  delegation_id?: string;
  delegation_img?: string;
}) => ask<Listing>('auth', ['Listing', 'addDelegation'], ADD_LISTING_DELEGATION, variables);

export const getBoostingOptions = (category: number) =>
  ask<BoostingOption[]>('auth', ['Listing', 'boostingOptions'], BOOSTING_OPTIONS, { category });

export const pauseBoostingAd = (id: number) =>
  ask<{ id: number }>('auth', ['Listing', 'pauseBoosted'], PAUSE_BOOSTED, { id });

export const resumeBoostingAd = (id: number) =>
  ask<{ id: number }>('auth', ['Listing', 'resumeBoosted'], RESUME_BOOSTED, { id });

export const getListingFullStats = (id: number) =>
  ask<ListingFullStats>('auth', ['Listing', 'full_stats'], GET_FULL_STATS, { id });

export const logListingSpaceFeesActions = (variables: {
  listing_id: number;
  action: string;
  text?: string;
}) =>
  ask<boolean>('auth', ['Listing', 'logListingSpaceFeesActions'], LOG_LISTING_SPACE_FEES_ACTIONS, variables);

/** The server then sends the owner a code for `verifyIdentityOtp`. */
export const verifyIdentity = (variables: { listing_id: number }) =>
  ask<boolean>('auth', ['User', 'verifyIdentity'], VERIFY_IDENTITY, variables);

export const verifyIdentityOtp = (variables: { otp: string }) =>
  ask<boolean>('auth', ['User', 'verifyIdentityOtp'], VERIFY_IDENTITY_OTP, variables);

/** With the owner's phone number the server sends them the request itself, without it we get the link. */
export const shareUniqueListingOwnerLink = (variables: { listing_id: number; owner_phone?: string }) =>
  ask<string>('auth', ['User', 'shareUniqueListingOwnerLink'], SHARE_UNIQUE_LISTING_OWNER_LINK, variables);

export const fetchUniqueListings = () =>
  ask<{ total: number; listings: UniqueListing[] }>(
    'auth',
    ['Listing', 'getMyUniqueListings'],
    GET_UNIQUE_LISTINGS,
  );
