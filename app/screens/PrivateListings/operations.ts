import { ask, type Found } from '@/app/api/ask';
import type { Variables } from '@/contract/document';
import { FIND_PRIVATE_LISTING, SUBMIT_PRIVATE_LISTING, SUBMIT_PRIVATE_LISTING_AGREEMENT } from './documents';

export type NewPrivateListing = Variables<'SUBMIT_PRIVATE_LISTING'>;

export const findPrivateListing = () =>
  ask('auth', FIND_PRIVATE_LISTING, ({ PrivateListing }) => PrivateListing.find);

export type PrivateListing = NonNullable<Found<typeof findPrivateListing>['listings']>[number];

export const submitPrivateListingAgreement = (listing: NewPrivateListing) =>
  ask(
    'auth',
    SUBMIT_PRIVATE_LISTING_AGREEMENT,
    ({ PrivateListing }) => PrivateListing.submitPrivateListingAgreement,
    listing,
  );

export const submitPrivateListing = (listing: NewPrivateListing) =>
  ask('auth', SUBMIT_PRIVATE_LISTING, ({ PrivateListing }) => PrivateListing.submitPrivateListing, listing);
