import { listingFragment } from '@/app/api/fragments/documents';
import type { Document } from '@/contract/document';

export const REGISTER_AD_FROM_REGA = /* GraphQL */ `
mutation registerAdFromRega($ad_license_number: String!, $advertiser_id: String!, $id_type: String) {
  RegaListing {
    registerAdFromRega(
      data: { ad_license_number: $ad_license_number, advertiser_id: $advertiser_id, id_type: $id_type }
    ) {
      id
      advertiser_id
      ad_license_number
      deed_number
      advertiser_name
      phone_number
      brokerage_and_marketing_license_number
      is_constrained
      is_pawned
      street_width
      property_area
      property_price
      number_of_rooms
      property_type
      property_age
      advertisement_type
      location
      location_region
      location_region_code
      location_city
      location_city_code
      location_district
      location_district_code
      location_street
      location_postal_code
      location_building_number
      location_additional_number
      location_longitude
      location_latitude
      property_face
      plan_number
      obligations_on_the_property
      guarantees_and_their_duration
      the_borders_and_lengths_of_the_property
      compliance_with_the_saudi_building_code
      channels_list
      property_usages_list
      property_utilities_list
      creation_date
      end_date
      qr_code_url
      is_latest_data
      registerer_user_id
    }
  }
}` as Document<'REGISTER_AD_FROM_REGA'>;

export const CREATE_LIST_FROM_NHC = /* GraphQL */ `
mutation createFromNhc($data: CreateListingInput!, $nhc_input: RegaListingNhcApiParamsInput!) {
  Listing { createFromNhc(data: $data, nhc_input: $nhc_input) { ...Listing } }
}
${listingFragment}` as Document<'CREATE_LIST_FROM_NHC'>;

export const REPLICATE_REGA_LISTING = /* GraphQL */ `
mutation replicateNhcListing($listing_id: Int!, $ad_license_number: String!, $advertiser_id: String!) {
  Listing {
    replicateNhcListing(
      listing_id: $listing_id
      nhc_input: { ad_license_number: $ad_license_number, advertiser_id: $advertiser_id }
    ) {
      id
    }
  }
}` as Document<'REPLICATE_REGA_LISTING'>;
