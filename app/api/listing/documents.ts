import { elasticListingFragment, listingFragment } from '../fragments/documents';

export const SEARCH_LISTING = /* GraphQL */ `
query searchListing(
  $my_location: LocationInput
  $polygon: [LocationInput!]
  $whereInput: WhereInput!
  $fromInput: Int
  $premium: Boolean
  $sort: SortInput
  $dailyRentingInput: DailyRentingFilter
) {
  Search {
    find(
      polygon: $polygon
      from: $fromInput
      where: $whereInput
      sort: $sort
      size: 50
      premium: $premium
      my_location: $my_location
      daily_renting_filter: $dailyRentingInput
    ) {
      listings { ...ElasticListing extended_details { minimum_booking_days } }
      featured { ...ElasticListing }
      total
    }
  }
}
${elasticListingFragment}`;

// One request for the matches and for the promoted listings of the same category.
export const SEARCH_LISTING_COMBINED = /* GraphQL */ `
query searchListingCombined(
  $my_location: LocationInput
  $polygon: [LocationInput!]
  $whereInput: WhereInput!
  $fromInput: Int
  $premium: Boolean
  $sort: SortInput
  $dailyRentingInput: DailyRentingFilter
  $sov_listings: SovListingsFilter
) {
  Search {
    main: find(
      polygon: $polygon
      from: $fromInput
      where: $whereInput
      sort: $sort
      size: 50
      premium: $premium
      my_location: $my_location
      daily_renting_filter: $dailyRentingInput
    ) {
      listings { ...ElasticListing extended_details { minimum_booking_days } }
      featured { ...ElasticListing }
      total
    }
    sov: find(
      polygon: $polygon
      from: $fromInput
      where: $whereInput
      sort: $sort
      size: 4
      premium: $premium
      my_location: $my_location
      daily_renting_filter: $dailyRentingInput
      sov_listings: $sov_listings
    ) {
      listings { ...ElasticListing extended_details { minimum_booking_days } }
    }
  }
}
${elasticListingFragment}`;

export const GET_LISTING = /* GraphQL */ `
query getListing($id: Int) {
  Listing { get(id: $id) { ...Listing } }
}
${listingFragment}`;

export const CREATE_LIST = /* GraphQL */ `
mutation createList($data: CreateListingInput, $commercial: Boolean) {
  Listing { create(data: $data, commercial: $commercial) { ...Listing } }
}
${listingFragment}`;

export const UPDATE_LIST = /* GraphQL */ `
mutation updateList($id: Int!, $data: UpdateListingInput) {
  Listing { update(id: $id, data: $data) { ...Listing } }
}
${listingFragment}`;

export const GET_LISTING_DETAILS = /* GraphQL */ `
query getListingDetails($id: Int!) {
  Listing {
    getFullDetails(id: $id) {
      paid
      alert
      nextAction { msg_ar msg_en action enabled }
      advertiser_type
      unique_listing
      verifyingStatus { ownership property }
      boostingProgress { current target }
      getDeedInfo {
        create_time last_update deed_code deed_img owner_id owner_id_img id_type status deed_info
      }
      stats { day impressions views leads }
      listing_space_fees {
        popup {
          title_ar
          title_en
          text_ar
          text_en
          close_action { msg_ar msg_en action }
          accept_action { msg_ar msg_en action }
        }
      }
      transaction_type { type_id name value transaction_category description }
      listing_id
    }
  }
}`;

export const REFRESH_LISTING = /* GraphQL */ `
mutation refresh($id: Int!) {
  Listing { refresh(id: $id) { ...Listing } }
}
${listingFragment}`;

export const CLOSE_LISTING = /* GraphQL */ `
mutation close($id: Int!) {
  Listing { close(id: $id) { id } }
}`;

export const REOPEN_LISTING = /* GraphQL */ `
mutation reOpen($id: Int!) {
  Listing { reOpen(id: $id) { ...Listing } }
}
${listingFragment}`;

export const INCREMENT_LISTING = /* GraphQL */ `
mutation increment($type: IncrementTypes, $id: Int!) {
  Listing { increment(type: $type, id: $id) }
}`;

export const STATS = /* GraphQL */ `
query stats($category: Int!, $location: LocationInput!) {
  Search {
    stats(category: $category, location: $location) {
      name
      district_id
      values { time_range year order count price __typename }
      __typename
    }
  }
}`;

export const GET_UNIQUE_LISTING_FEE = /* GraphQL */ `
query getUniqueListingFee {
  Listing { getUniqueListingFee { type_id name value transaction_category description } }
}`;

export const REPORT_UNIQUE_LISTING = /* GraphQL */ `
mutation reportUniqueListing($listing_id: Int!, $reported_listing_id: Int!) {
  Listing { reportUniqueListing(listing_id: $listing_id, reported_listing_id: $reported_listing_id) }
}`;
