import { ask, type Found, order } from '@/app/api/ask';
import { orderOnce } from '@/app/api/orderOnce';
import { asList } from '@/app/core/helpers';
import { strings } from '@/app/texts';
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

/** Gives what the server tells the owner. */
export const submitPrivateListing = (listing: NewPrivateListing, userId?: number) =>
  orderOnce(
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
      order(
        'auth',
        SUBMIT_PRIVATE_LISTING,
        ({ PrivateListing }) => PrivateListing.submitPrivateListing,
        listing,
      ),
  );
