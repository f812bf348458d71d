import type { Document } from '@/contract/document';

export const GET_RESERVED_DATES_PUBLIC = /* GraphQL */ `
query getReservedDates($id: Int!) {
  DailyRenting { getReservedDatesOfListing(listing_id: $id) { reserved_date } }
}` as Document<'GET_RESERVED_DATES_PUBLIC'>;

export const GET_BOOKING_PRICE_WITH_DISCOUNT = /* GraphQL */ `
query getCalculatedBookingPriceWithDiscount($id: Int!, $start_date: Float!, $end_date: Float!) {
  DailyRenting {
    getCalculatedBookingPriceWithDiscount(listing_id: $id, start_date: $start_date, end_date: $end_date) {
      total_price discounted_price discount_reason
    }
  }
}` as Document<'GET_BOOKING_PRICE_WITH_DISCOUNT'>;

export const INITIATE_LISTING_RESERVATION = /* GraphQL */ `
mutation initiateListingReservation(
  $listing_id: Int!, $start_date: Float!, $end_date: Float!, $referral_code: String
) {
  DailyRenting {
    initiateListingReservation(
      listing_id: $listing_id, start_date: $start_date, end_date: $end_date, referral_code: $referral_code
    )
  }
}` as Document<'INITIATE_LISTING_RESERVATION'>;

export const GET_UPCOMING_LISTING_PRICES = /* GraphQL */ `
query getUpcomingListingDailyPrices($listing_id: Int!) {
  DailyRenting {
    getUpcomingListingDailyPrices(listing_id: $listing_id) { day_date price availability price_setter }
  }
}` as Document<'GET_UPCOMING_LISTING_PRICES'>;

export const UPDATE_SINGLE_DAY_PRICE = /* GraphQL */ `
mutation updateSingleDayPriceOfListing($listing_id: Int!, $new_price: Float!, $date: Float!) {
  DailyRenting {
    updateSingleDayPriceOfListing(listing_id: $listing_id, new_price: $new_price, date: $date)
  }
}` as Document<'UPDATE_SINGLE_DAY_PRICE'>;
