/*
 * Sends the two rent plan mutations as 'auth' requests, each with a function that picks the result
 * out from under Listing.
 */
import { type ApiResult, runMutation } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import { CREATE_RNPL_APPLICATION, ENABLE_RENT_NOW_PAY_LATER } from './documents';

export const createRentNowPayLaterApplication = (application: Variables<'CREATE_RNPL_APPLICATION'>) =>
  runMutation(
    'auth',
    CREATE_RNPL_APPLICATION,
    ({ Listing }) => Listing.createRentNowPayLaterApplication,
    application,
  );

export const enableRentNowPaylater = (offer: Variables<'ENABLE_RENT_NOW_PAY_LATER'>) =>
  runMutation('auth', ENABLE_RENT_NOW_PAY_LATER, ({ Listing }) => Listing.enableRentNowPayLater, offer);

/**
 * Derived from the function above, so that the route params using this type follow the result
 * without a second definition.
 */
export type RentNowPayLaterApplication = ApiResult<typeof createRentNowPayLaterApplication>;
