import type { Document } from '@/contract/document';

const party = 'partyDetails { party_name party_phone party_email }';
const stay = `
  listing_id listing_images paid_amount check_in_date check_out_date number_of_nights is_referral
`;

export const GET_MY_BOOKING_RECORDS = /* GraphQL */ `
query getMyBookingRecords($statuses: [DailyRentingListingBookingStatus]!, $page: Int!, $limit: Int!) {
  DailyRenting {
    getMyBookingRecords(statuses: $statuses, page: $page, limit: $limit) {
      list {
        payment_date
        ${party}
        bookingDetails { ${stay} }
      }
      total
    }
  }
}` as Document<'GET_MY_BOOKING_RECORDS'>;

export const GET_MY_LISTING_BOOKING_RECORDS = /* GraphQL */ `
query getMyListingsBookingRecords(
  $statuses: [DailyRentingListingBookingStatus]!, $page: Int!, $limit: Int!
) {
  DailyRenting {
    getMyListingsBookingRecords(statuses: $statuses, page: $page, limit: $limit) {
      list {
        payment_date
        ${party}
        bookingDetails { ${stay} }
      }
      total
    }
  }
}` as Document<'GET_MY_LISTING_BOOKING_RECORDS'>;

export const GET_BOOKING_DETAIL_BY_ID = /* GraphQL */ `
query getBookingDetailsByBookingId($booking_id: String!) {
  DailyRenting {
    getBookingDetailsByBookingId(booking_id: $booking_id) {
      payment_date
      ${party}
      bookingDetails { booking_id ${stay} }
    }
  }
}` as Document<'GET_BOOKING_DETAIL_BY_ID'>;

export const GET_PAYOUT_LIST = /* GraphQL */ `
query getPayouts($offset: Int!, $limit: Int!) {
  User {
    getPayouts(offset: $offset, limit: $limit) { payouts { payout_id amount status paid_at } total }
  }
}` as Document<'GET_PAYOUT_LIST'>;

export const GET_PAYOUT_DETAIL = /* GraphQL */ `
query getPayoutDetail($payout_id: Int!) {
  User {
    getPayout(payout_id: $payout_id) {
      payout_id amount status paid_at
      user { iban iban_bank }
      payment_transactions { txn_date amount masked_resource_id resource_type }
    }
  }
}` as Document<'GET_PAYOUT_DETAIL'>;

export const GET_SERVICE_CONFIGURATION = /* GraphQL */ `
query {
  DailyRenting { getServiceConfiguration { vat_percentage tarvik_percentage } }
}` as Document<'GET_SERVICE_CONFIGURATION'>;

export const GET_DAILY_PRICE = /* GraphQL */ `
query getDailyPrice($id: Int!) {
  DailyRenting { getDailyPricesOfListing(listing_id: $id) { day price } }
}` as Document<'GET_DAILY_PRICE'>;

export const UPDATE_DAILY_PRICE = /* GraphQL */ `
mutation updateDailyPrice($id: Int!, $prices: [DailyRentingDayPriceChangeInput]!) {
  DailyRenting { updateDailyPricesOfListing(listing_id: $id, daily_price_changes: $prices) }
}` as Document<'UPDATE_DAILY_PRICE'>;

export const GET_LISTING_DISCOUNT = /* GraphQL */ `
query getListingDiscount($listing_id: Int!) {
  DailyRenting {
    getListingDiscount(listing_id: $listing_id) {
      discount_daily_rentable_1_day discount_daily_rentable_7_day discount_daily_rentable_28_day
    }
  }
}` as Document<'GET_LISTING_DISCOUNT'>;

export const UPDATE_LISTING_DISCOUNT = /* GraphQL */ `
mutation updateListingDiscount(
  $listing_id: Int!, $discount_daily_rentable_7_day: Int!, $discount_daily_rentable_28_day: Int!
) {
  DailyRenting {
    updateListingDiscount(
      listing_id: $listing_id
      discount_daily_rentable_7_day: $discount_daily_rentable_7_day
      discount_daily_rentable_28_day: $discount_daily_rentable_28_day
    )
  }
}` as Document<'UPDATE_LISTING_DISCOUNT'>;

export const GET_RESERVED_DATES_FOR_OWNER = /* GraphQL */ `
query getReservedDates($id: Int!) {
  DailyRenting { getReservedDatesOfListingForOwner(listing_id: $id) { reserved_date is_reserved_by_owner } }
}` as Document<'GET_RESERVED_DATES_FOR_OWNER'>;

export const UPDATE_OWNER_RESERVED_DAYS = /* GraphQL */ `
mutation updateOwnerReservedDatesOfListing($id: Int!, $dates: [DailyRentingOwnerReservedDateChangeInput]!) {
  DailyRenting { updateOwnerReservedDatesOfListing(listing_id: $id, list_of_changes: $dates) }
}` as Document<'UPDATE_OWNER_RESERVED_DAYS'>;

export const GET_ICAL_LINKS = /* GraphQL */ `
query getIcalLinks($listing_id: Int!) {
  DailyRenting { getIcalLinks(listing_id: $listing_id) { link platform } }
}` as Document<'GET_ICAL_LINKS'>;

export const ADD_ICAL_LINK = /* GraphQL */ `
mutation addIcalLink($listing_id: Int!, $platform: BookingPlatformsEnum!, $link: String!) {
  DailyRenting { addIcalLink(listing_id: $listing_id, platform: $platform, link: $link) }
}` as Document<'ADD_ICAL_LINK'>;

export const DELETE_ICAL_LINK = /* GraphQL */ `
mutation deleteIcalLink($listing_id: Int!, $link: String!) {
  DailyRenting { deleteIcalLink(listing_id: $listing_id, link: $link) }
}` as Document<'DELETE_ICAL_LINK'>;

export const GET_REFERRAL_LINK = /* GraphQL */ `
query getReferralLink($listing_id: Int!) {
  DailyRenting { getReferralLink(listing_id: $listing_id) { link description } }
}` as Document<'GET_REFERRAL_LINK'>;
