import { createWithoutDuplicates } from '@/app/api/createWithoutDuplicates';
import { type ApiResult, runMutation, runQuery } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import {
  GET_BIDDING_OFFER_BILL,
  GET_LISTING_BIDDING_DETAILS,
  GET_LISTING_BIDDING_DETAILS_AUTH,
  LIST_BIDDING_OFFERS,
  SEND_BIDDING_OFFER_OTP,
  VERIFY_OTP_AND_SUBMIT_BIDDING_OFFER,
} from './documents';

interface QuickSale {
  listing_bidding_id: number;
}

export const getListingBiddingDetails = (variables: { listing_id: number }) =>
  runQuery(
    'open',
    GET_LISTING_BIDDING_DETAILS,
    ({ ListingAuction }) => ListingAuction.getBiddingDetails,
    variables,
  );

export const getListingBiddingDetailsAuth = (variables: { listing_id: number }) =>
  runQuery(
    'auth',
    GET_LISTING_BIDDING_DETAILS_AUTH,
    ({ ListingAuction }) => ListingAuction.getBiddingDetails,
    variables,
  );

export const getBiddingOfferBill = (variables: QuickSale & { offer_amount: number }) =>
  runQuery(
    'auth',
    GET_BIDDING_OFFER_BILL,
    ({ ListingAuction }) => ListingAuction.getBiddingOfferBill,
    variables,
  );

export const sendBiddingOfferOtp = (variables: QuickSale) =>
  runMutation(
    'auth',
    SEND_BIDDING_OFFER_OTP,
    ({ ListingAuction }) => ListingAuction.sendBiddingOfferOtp,
    variables,
  );

/**
 * Submits a bidding offer with the one-time code that the user received. The code works only once, so a retry
 * after a lost response first checks whether the server already has the offer.
 */
export const verifyOtpAndSubmitBiddingOffer = (
  listing_id: number,
  offer: Variables<'VERIFY_OTP_AND_SUBMIT_BIDDING_OFFER'>,
) =>
  createWithoutDuplicates(
    ['submitBiddingOffer', listing_id],
    offer.offer_amount,
    async (sent) =>
      (await getListingBiddingDetailsAuth({ listing_id }))?.user_offer?.offer_amount === sent || undefined,
    () =>
      runMutation(
        'auth',
        VERIFY_OTP_AND_SUBMIT_BIDDING_OFFER,
        ({ ListingAuction }) => ListingAuction.verifyOtpAndSubmitBiddingOffer,
        offer,
      ),
  );

export const listBiddingOffers = (variables: QuickSale) =>
  runQuery('auth', LIST_BIDDING_OFFERS, ({ ListingAuction }) => ListingAuction.listBiddingOffers, variables);

/**
 * Details of a listing's quick sale, in which users bid. Contains the user's own offer only if the user is
 * signed in.
 */
export type BiddingDetails = ApiResult<typeof getListingBiddingDetails> &
  Partial<ApiResult<typeof getListingBiddingDetailsAuth>>;
export type BiddingOffer = ApiResult<typeof listBiddingOffers>[number];
