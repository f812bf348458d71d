import type { Document } from '@/contract/document';
import { userFragment } from '../fragments/documents';

export const USER_LIST_SEARCHES = /* GraphQL */ `
query {
  User {
    listSearches {
      create_time category district_id description where
      location { lat lng }
      expiration_time
    }
  }
}` as Document<'USER_LIST_SEARCHES'>;

export const USER_DELETE_SEARCH = /* GraphQL */ `
mutation deleteSearch($create_time: Int!) {
  User { deleteSearch(create_time: $create_time) }
}` as Document<'USER_DELETE_SEARCH'>;

export const USER_CREATE_SEARCH = /* GraphQL */ `
mutation createSearch(
  $location: LocationInput!
  $category: Int!
  $where: WhereInput
  $third_party: Boolean
  $description: String
) {
  User {
    createSearch(
      location: $location
      category: $category
      where: $where
      allow_third_party: $third_party
      description: $description
    )
  }
}` as Document<'USER_CREATE_SEARCH'>;

const range = '{ eq gt lt lte gte }';

export const USER_SEARCH_FRAGMENT = /* GraphQL */ `
fragment UserSearch on UserSearch {
  user_search_id create_time
  location { lat lng }
  category
  data { price ${range} area ${range} }
  has_img has_video verified ac tent user_type vb type backyard basement car_entrance city_id direction_id
  district_id driver duplex extra_unit family family_section fb fl furnished ketchen lift maid men_place
  playground pool rent_period stairs stores street_direction women_place
  wells_gte wells_lte street_width_gte street_width_lte rooms_gte rooms rooms_lte price_gte price_lte
  wc_gte wc wc_lte age_gte age_lte apts_gte apts apts_lte area_gte area_lte beds_gte beds beds_lte
  livings_gte livings livings_lte trees_gte trees_lte meter_price_gte meter_price_lte
  description title
}`;

export const FIND_SEARCHES = /* GraphQL */ `
query findSearches($filter: UserSearchesFilter, $polygon: [LocationInput], $offset: Int, $limit: Int) {
  UsersSearches {
    findSearches(filter: $filter, polygon: $polygon, offset: $offset, limit: $limit) {
      searches { ...UserSearch }
      total
    }
  }
}
${USER_SEARCH_FRAGMENT}` as Document<'FIND_SEARCHES'>;

export const GET_DAILY_QUOTA = /* GraphQL */ `
query getDailyQuota {
  UsersSearches { getDailyQuota { remaining { ar en } info { ar en } } }
}` as Document<'GET_DAILY_QUOTA'>;

export const IGNORE_SEARCH = /* GraphQL */ `
mutation ignoreSearch($user_search_id: Int!) {
  UsersSearches { ignoreSearch(user_search_id: $user_search_id) }
}` as Document<'IGNORE_SEARCH'>;

export const GET_AGREEMENT = /* GraphQL */ `
query getAgreement($user_search_id: Int!) {
  UsersSearches { getAgreement(user_search_id: $user_search_id) }
}` as Document<'GET_AGREEMENT'>;

export const APPROVE_AGREEMENT = /* GraphQL */ `
mutation approveAgreement($user_search_id: Int!) {
  UsersSearches { approveAgreement(user_search_id: $user_search_id) { ...User } }
}
${userFragment}` as Document<'APPROVE_AGREEMENT'>;
