import { createOnce } from '@/app/api/createOnce';
import { type Found, runMutation, runQuery } from '@/app/api/graphql';
import { asList } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import type { Variables } from '@/contract/document';
import { FIND_PRIVATE_LISTING, SUBMIT_PRIVATE_LISTING, SUBMIT_PRIVATE_LISTING_AGREEMENT } from './documents';

export type NewPrivateListing = Variables<'SUBMIT_PRIVATE_LISTING'>;

export const findPrivateListing = () =>
  runQuery('auth', FIND_PRIVATE_LISTING, ({ PrivateListing }) => PrivateListing.find);

export type PrivateListing = NonNullable<Found<typeof findPrivateListing>['listings']>[number];

/** What the owner has to agree to: without it there is nothing to go on with. */
export const submitPrivateListingAgreement = (listing: NewPrivateListing) =>
  runMutation(
    'auth',
    SUBMIT_PRIVATE_LISTING_AGREEMENT,
    ({ PrivateListing }) => PrivateListing.submitPrivateListingAgreement,
    listing,
  );

/** Gives what the server tells the owner. */
export const submitPrivateListing = (listing: NewPrivateListing, userId?: number) =>
  createOnce(
    'submitPrivateListing',
    listing,
    async (sent, isSince) => {
      const isSent = (own: PrivateListing) =>
        own.user_id === userId && own.category === sent.category && own.price === sent.price && isSince(own);
      return asList((await findPrivateListing())?.listings).some(isSent)
        ? strings('request_sent')
        : undefined;
    },
    () =>
      runMutation(
        'auth',
        SUBMIT_PRIVATE_LISTING,
        ({ PrivateListing }) => PrivateListing.submitPrivateListing,
        listing,
      ),
  );
