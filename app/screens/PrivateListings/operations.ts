import { ask, type Found, order } from '@/app/api/ask';
import type { Variables } from '@/contract/document';
import { FIND_PRIVATE_LISTING, SUBMIT_PRIVATE_LISTING, SUBMIT_PRIVATE_LISTING_AGREEMENT } from './documents';

export type NewPrivateListing = Variables<'SUBMIT_PRIVATE_LISTING'>;

export const findPrivateListing = () =>
  ask('auth', FIND_PRIVATE_LISTING, ({ PrivateListing }) => PrivateListing.find);

export type PrivateListing = NonNullable<Found<typeof findPrivateListing>['listings']>[number];

/** What the owner has to agree to: without it there is nothing to go on with. */
export const submitPrivateListingAgreement = (listing: NewPrivateListing) =>
  order(
    'auth',
    SUBMIT_PRIVATE_LISTING_AGREEMENT,
    ({ PrivateListing }) => PrivateListing.submitPrivateListingAgreement,
    listing,
  );

export const submitPrivateListing = (listing: NewPrivateListing) =>
  order('auth', SUBMIT_PRIVATE_LISTING, ({ PrivateListing }) => PrivateListing.submitPrivateListing, listing);
