import { ask } from '@/app/api/ask';
import type {
  BiddingDetails,
  BiddingOffer,
  BiddingOfferBill,
  VerifyOtpAndSubmitBiddingOfferMutationVariables,
} from '@/contract/generated';
import {
  GET_BIDDING_OFFER_BILL,
  GET_LISTING_BIDDING_DETAILS,
  GET_LISTING_BIDDING_DETAILS_AUTH,
  LIST_BIDDING_OFFERS,
  SEND_BIDDING_OFFER_OTP,
  VERIFY_OTP_AND_SUBMIT_BIDDING_OFFER,
} from './documents';

export type { BiddingDetails, BiddingOffer };

interface Sale {
  listing_bidding_id: number;
}

export const getListingBiddingDetails = (variables: { listing_id: number }) =>
  ask<BiddingDetails>(
    'open',
    ['ListingAuction', 'getBiddingDetails'],
    GET_LISTING_BIDDING_DETAILS,
    variables,
  );

export const getListingBiddingDetailsAuth = (variables: { listing_id: number }) =>
  ask<BiddingDetails>(
    'auth',
    ['ListingAuction', 'getBiddingDetails'],
    GET_LISTING_BIDDING_DETAILS_AUTH,
    variables,
  );

export const getBiddingOfferBill = (variables: Sale & { offer_amount: number }) =>
  ask<BiddingOfferBill>('auth', ['ListingAuction', 'getBiddingOfferBill'], GET_BIDDING_OFFER_BILL, variables);

export const sendBiddingOfferOtp = (variables: Sale) =>
  ask<boolean>('auth', ['ListingAuction', 'sendBiddingOfferOtp'], SEND_BIDDING_OFFER_OTP, variables);

export const verifyOtpAndSubmitBiddingOffer = (variables: VerifyOtpAndSubmitBiddingOfferMutationVariables) =>
  ask<boolean>(
    'auth',
    ['ListingAuction', 'verifyOtpAndSubmitBiddingOffer'],
    VERIFY_OTP_AND_SUBMIT_BIDDING_OFFER,
    variables,
  );

export const listBiddingOffers = (variables: Sale) =>
  ask<BiddingOffer[]>('auth', ['ListingAuction', 'listBiddingOffers'], LIST_BIDDING_OFFERS, variables);
