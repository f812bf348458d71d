import { createWithoutDuplicates } from '@/app/api/createWithoutDuplicates';
import { type ApiResult, runMutation, runQuery } from '@/app/api/graphql';
import { asList } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import type { Variables } from '@/contract/document';
import { FIND_PRIVATE_LISTING, SUBMIT_PRIVATE_LISTING, SUBMIT_PRIVATE_LISTING_AGREEMENT } from './documents';

export type NewPrivateListing = Variables<'SUBMIT_PRIVATE_LISTING'>;

export const findPrivateListing = () =>
  runQuery('auth', FIND_PRIVATE_LISTING, ({ PrivateListing }) => PrivateListing.find);

export type PrivateListing = NonNullable<ApiResult<typeof findPrivateListing>['listings']>[number];

/**
 * Fetches the agreement that the owner must accept. Despite its name, this is a query and submits nothing. It
 * uses `runMutation` only because `runMutation` throws if the response is empty.
 */
export const submitPrivateListingAgreement = (listing: NewPrivateListing) =>
  runMutation(
    'auth',
    SUBMIT_PRIVATE_LISTING_AGREEMENT,
    ({ PrivateListing }) => PrivateListing.submitPrivateListingAgreement,
    listing,
  );

/**
 * Submits a private listing, and returns a message for the owner. If the response to an earlier attempt was
 * lost, a retry doesn't create a second listing.
 */
export const submitPrivateListing = (listing: NewPrivateListing, userId?: number) =>
  createWithoutDuplicates(
    'submitPrivateListing',
    listing,
    async (sent, isSince) => {
      const isSent = (item: PrivateListing) =>
        item.user_id === userId &&
        item.category === sent.category &&
        item.price === sent.price &&
        isSince(item);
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
