import type { Document } from '@/contract/document';
import { elasticListingFragment, listingFields } from '../../fragments/documents';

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
${elasticListingFragment}` as Document<'SEARCH_LISTING'>;

/** Searches for matching and for promoted listings of a category in one request. */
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
${elasticListingFragment}` as Document<'SEARCH_LISTING_COMBINED'>;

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
}` as Document<'STATS'>;

export const GET_PLUS_STATS = /* GraphQL */ `
query($category: Int!, $location: LocationInput!) {
  TarvikPlus {
    plusStats(category: $category, location: $location) {
      name district_id
      values { time_range year order count price }
    }
  }
}` as Document<'GET_PLUS_STATS'>;

export const SEARCH_RELATED = /* GraphQL */ `
query searchRelated($id: Int) {
  Search { related(id: $id, size: 5) { listings { ${listingFields} } } }
}` as Document<'SEARCH_RELATED'>;
