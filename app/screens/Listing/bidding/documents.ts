import type { Document } from '@/contract/document';

const details = `
listing_bidding_id sale_start_date sale_end_date min_offer_amount participation_fee status
max_number_of_bidders current_number_of_bidders terms { ar en }`;

export const GET_LISTING_BIDDING_DETAILS = /* GraphQL */ `
query getListingBiddingDetails($listing_id: Int!) {
  ListingAuction { getBiddingDetails(listing_id: $listing_id) { ${details} } }
}` as Document<'GET_LISTING_BIDDING_DETAILS'>;

export const GET_LISTING_BIDDING_DETAILS_AUTH = /* GraphQL */ `
query getBiddingDetails($listing_id: Int!) {
  ListingAuction {
    getBiddingDetails(listing_id: $listing_id) { ${details} user_offer { id offer_amount submitted_at } }
  }
}` as Document<'GET_LISTING_BIDDING_DETAILS_AUTH'>;

export const GET_BIDDING_OFFER_BILL = /* GraphQL */ `
query getBiddingOfferBill($listing_bidding_id: Int!, $offer_amount: Float!) {
  ListingAuction {
    getBiddingOfferBill(listing_bidding_id: $listing_bidding_id, offer_amount: $offer_amount) {
      total
      description { ar en }
    }
  }
}` as Document<'GET_BIDDING_OFFER_BILL'>;

export const SEND_BIDDING_OFFER_OTP = /* GraphQL */ `
mutation sendBiddingOfferOtp($listing_bidding_id: Int!) {
  ListingAuction { sendBiddingOfferOtp(listing_bidding_id: $listing_bidding_id) }
}` as Document<'SEND_BIDDING_OFFER_OTP'>;

export const VERIFY_OTP_AND_SUBMIT_BIDDING_OFFER = /* GraphQL */ `
mutation verifyOtpAndSubmitBiddingOffer(
  $otp_code: String!
  $listing_bidding_id: Int!
  $offer_amount: Float!
) {
  ListingAuction {
    verifyOtpAndSubmitBiddingOffer(
      otp_code: $otp_code
      listing_bidding_id: $listing_bidding_id
      offer_amount: $offer_amount
    )
  }
}` as Document<'VERIFY_OTP_AND_SUBMIT_BIDDING_OFFER'>;

export const LIST_BIDDING_OFFERS = /* GraphQL */ `
query listBiddingOffers($listing_bidding_id: Int!) {
  ListingAuction {
    listBiddingOffers(listing_bidding_id: $listing_bidding_id) {
      id
      user { user_id phone name img }
      offer_amount
      submitted_at
    }
  }
}` as Document<'LIST_BIDDING_OFFERS'>;
