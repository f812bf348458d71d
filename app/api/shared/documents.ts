import { elasticListingFragment, openUserFragment, userFragment } from '../fragments/documents';

export const GET_CITIES = /* GraphQL */ `
query getCities {
  Web {
    cities(category: 0) {
      name name_en title uri path city_id count directions
      bounds { northEast { lat lng } southWest { lat lng } }
    }
  }
}`;

export const GET_PUBLIC_USER = /* GraphQL */ `
query get($user_id: Int, $phone: String) {
  User { get(user_id: $user_id, phone: $phone) { ...User } }
}
${openUserFragment}`;

export const GET_REVIEWS_INFO = /* GraphQL */ `
query get($user_id: Int!, $phone: String) {
  User {
    get(user_id: $user_id, phone: $phone) { ...User }
    reviews(user_id: $user_id) { total }
  }
}
fragment User on User { review }`;

export const GET_IAM_STATUS = /* GraphQL */ `
query getIAMStatus {
  User { getIAMStatus { full_name id date_of_birth date_of_birth_hijri } }
}`;

export const USER_MSGS = /* GraphQL */ `
query msgs {
  User { msgs }
}`;

export const USER_UPDATE_LOCATION = /* GraphQL */ `
mutation updateLocation($location: LocationInput) {
  User { updateLocation(location: $location) { ...User } }
}
${userFragment}`;

export const USER_BLOCK = /* GraphQL */ `
mutation block($user_id: Int!) {
  User { block(user_id: $user_id) }
}`;

export const USER_UNBLOCK = /* GraphQL */ `
mutation unBlock($user_id: Int!) {
  User { unBlock(user_id: $user_id) }
}`;

export const USER_GENERATE_OTP = /* GraphQL */ `
query generateOTP {
  User { generateOTP }
}`;

export const TODAY_ADS_SEARCH_LISTING = /* GraphQL */ `
query searchTodayListings(
  $polygon: [LocationInput!]
  $whereInput: WhereInput!
  $fromInput: Int
  $premium: Boolean
  $sort: SortInput
) {
  Search {
    find(polygon: $polygon, from: $fromInput, where: $whereInput, sort: $sort, size: 50, premium: $premium) {
      listings { ...ElasticListing }
      featured { ...ElasticListing }
      total
    }
  }
}
${elasticListingFragment}`;

export const CONFIGURATIONS = /* GraphQL */ `
query configurations {
  Info {
    configurations {
      enable_whatsapp_chat
      national_day
      show_rega_user_id_button_in_profile_screen
      generic_banner
      allow_all_users_to_list_other_users_searches
      allow_daily_rent_messaging
      generic_loan_application
      third_party_appraisals_config { enabled partner_id cities }
      private_listings_config {
        adding_info
        enabled
        duration_options
        categories { id name_ar name_en starting_price }
      }
      red_projects { enabled cities }
      supports_settings {
        customer_support { provider whatsapp_link }
        licensing_support { provider whatsapp_link }
      }
    }
  }
}`;

export const CATEGORIES_FIELDS = /* GraphQL */ `
query categoriesFields {
  Info {
    configurations {
      categories_fields {
        id ar en is_rent order commercial fields search extended_fields ga_listing_type ga_property_category
      }
    }
  }
}`;

export const BOOKING_CATEGORIES_FIELDS = /* GraphQL */ `
query bookingCategoriesFields {
  Info {
    configurations {
      booking_categories_fields {
        id ar en is_rent order commercial fields search extended_fields ga_listing_type ga_property_category
      }
    }
  }
}`;

export const APP_VERSION = /* GraphQL */ `
query appVersion($type: AppType!) {
  Info { appVersion(type: $type) { version required last_update_time } }
}`;

export const SHARED_LISTING = /* GraphQL */ `
mutation increment($id: Int!) {
  Listing { increment(type: shared, id: $id) }
}`;
