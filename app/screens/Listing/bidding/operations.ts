import { ask } from '@/app/api/ask';
import {
  GET_BIDDING_OFFER_BILL,
  GET_LISTING_BIDDING_DETAILS,
  GET_LISTING_BIDDING_DETAILS_AUTH,
  LIST_BIDDING_OFFERS,
  SEND_BIDDING_OFFER_OTP,
  VERIFY_OTP_AND_SUBMIT_BIDDING_OFFER,
} from './documents';

type Texts = { ar: string | null; en: string | null };

/** Dates are in milliseconds, amounts in riyals. */
export interface BiddingDetails {
  listing_bidding_id: number;
  sale_start_date: number;
  sale_end_date: number;
  /** An offer must be above it. */
  min_offer_amount: number;
  participation_fee: number;
  current_number_of_bidders: number;
  terms: Texts | null;
  /** What the signed-in user has offered. */
  user_offer?: { id: number; offer_amount: number; submitted_at: number } | null;
}

export type BiddingOfferBill = { total: number; description: Texts | null };

export interface BiddingOffer {
  id: number;
  user: { user_id: number; phone: number | null; name: string | null; img: string | null };
  offer_amount: number;
}

type Sale = { listing_bidding_id: number };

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

export const verifyOtpAndSubmitBiddingOffer = (
  variables: Sale & { otp_code: string; offer_amount: number },
) =>
  ask<boolean>(
    'auth',
    ['ListingAuction', 'verifyOtpAndSubmitBiddingOffer'],
    VERIFY_OTP_AND_SUBMIT_BIDDING_OFFER,
    variables,
  );

export const listBiddingOffers = (variables: Sale) =>
  ask<BiddingOffer[]>('auth', ['ListingAuction', 'listBiddingOffers'], LIST_BIDDING_OFFERS, variables);
