import { runMutation } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import { ADD_DEED_INFO, CREATE_AND_SHARE_VERIFIED_LISTING_LINK } from './documents';

export type DeedInfo = Variables<'ADD_DEED_INFO'>;

export const addDeedInfo = (deed: DeedInfo) =>
  runMutation('auth', ADD_DEED_INFO, ({ Listing }) => Listing.addDeedInfo, deed);

/**
 * Asks the owner to verify a listing, by a text message to `owner_phone`. Without a phone number, returns a
 * link that the user can share with the owner.
 */
export const createAndShareVerifiedListingLink = (
  request: Variables<'CREATE_AND_SHARE_VERIFIED_LISTING_LINK'>,
) =>
  runMutation(
    'auth',
    CREATE_AND_SHARE_VERIFIED_LISTING_LINK,
    ({ Listing }) => ({ url: Listing.createAndShareVerifiedListingLink }),
    request,
  );
