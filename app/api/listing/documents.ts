import type { Document } from '@/contract/document';
import { elasticListingFragment, listingFields, listingFragment, userFragment } from '../fragments/documents';

const extendedDetailsFields = /* GraphQL */ `
  separated_electrical_meter separated_water_meter fiber_optic special_parking ac_type accept_bank
  raw_land roof_villa laundry_room apartment_in_project project_name upper_extension lower_extension
  balcony master_bedroom apartments_count floors_count master_bedroom_count bedrooms_count
  guestsrooms_count driversrooms_count other_rooms_count external_area internal_area
  daily_renting_refundable daily_renting_designated_gender house_plan_details minimum_booking_days
  check_in_hour check_out_hour last_time_to_book is_constrained is_pawned national_address
  national_address_region national_address_region_code national_address_city national_address_city_code
  national_address_district national_address_district_code national_address_street
  national_address_postal_code national_address_building_number national_address_additional_number
  national_address_longitude national_address_latitude obligations guarantees_and_their_duration
  saudi_code_compliance channels wifi washing_machine smart_tv self_entry oven sleeping heater microphone
  sound_system projector grill outdoor_cooling_system iron smoking special_view cleaning_service
  microwave shampoo towels private_beach cctv instant_booking insurance capacity
  daily_renting_grace_period daily_renting_booking_conditions
`;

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

/** One request for the matches and for the promoted listings of the same category. */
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

export const GET_LISTING = /* GraphQL */ `
query getListing($id: Int) {
  Listing { get(id: $id) { ...Listing } }
}
${listingFragment}` as Document<'GET_LISTING'>;

export const CREATE_LIST = /* GraphQL */ `
mutation createList($data: CreateListingInput, $commercial: Boolean) {
  Listing { create(data: $data, commercial: $commercial) { ...Listing } }
}
${listingFragment}` as Document<'CREATE_LIST'>;

export const UPDATE_LIST = /* GraphQL */ `
mutation updateList($id: Int!, $data: UpdateListingInput) {
  Listing { update(id: $id, data: $data) { ...Listing } }
}
${listingFragment}` as Document<'UPDATE_LIST'>;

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
        transaction_type { type_id name value transaction_category description }
        listing_id
      }
    }
  }
}` as Document<'GET_LISTING_DETAILS'>;

export const REFRESH_LISTING = /* GraphQL */ `
mutation refresh($id: Int!) {
  Listing { refresh(id: $id) { ...Listing } }
}
${listingFragment}` as Document<'REFRESH_LISTING'>;

export const CLOSE_LISTING = /* GraphQL */ `
mutation close($id: Int!) {
  Listing { close(id: $id) { id } }
}` as Document<'CLOSE_LISTING'>;

export const REOPEN_LISTING = /* GraphQL */ `
mutation reOpen($id: Int!) {
  Listing { reOpen(id: $id) { ...Listing } }
}
${listingFragment}` as Document<'REOPEN_LISTING'>;

export const INCREMENT_LISTING = /* GraphQL */ `
mutation increment($type: IncrementTypes, $id: Int!) {
  Listing { increment(type: $type, id: $id) }
}` as Document<'INCREMENT_LISTING'>;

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

export const GET_UNIQUE_LISTING_FEE = /* GraphQL */ `
query getUniqueListingFee {
  Listing { getUniqueListingFee { type_id name value transaction_category description } }
}` as Document<'GET_UNIQUE_LISTING_FEE'>;

export const REPORT_UNIQUE_LISTING = /* GraphQL */ `
mutation reportUniqueListing($listing_id: Int!, $reported_listing_id: Int!) {
  Listing { reportUniqueListing(listing_id: $listing_id, reported_listing_id: $reported_listing_id) }
}` as Document<'REPORT_UNIQUE_LISTING'>;

export const SHARED_LISTING = /* GraphQL */ `
mutation increment($id: Int!) {
  Listing { increment(type: shared, id: $id) }
}` as Document<'SHARED_LISTING'>;

export const INCREMENT_VIEWS = /* GraphQL */ `
mutation increment($id: Int!) {
  Listing { increment(type: views, id: $id) }
}` as Document<'INCREMENT_VIEWS'>;

export const INCREMENT_LISTING_CALLS = /* GraphQL */ `
mutation increment($id: Int!) {
  Listing { increment(type: calls, id: $id) }
}` as Document<'INCREMENT_LISTING_CALLS'>;

export const LISTING_VIEWS = /* GraphQL */ `
query getViews($id: Int!) {
  Listing { views(id: $id) }
}` as Document<'LISTING_VIEWS'>;

export const SEARCH_RELATED = /* GraphQL */ `
query searchRelated($id: Int) {
  Search { related(id: $id, size: 5) { listings { ${listingFields} } } }
}` as Document<'SEARCH_RELATED'>;

export const GET_LISTING_EXTENDED_DETAILS = /* GraphQL */ `
query getListingExtendedDetails($id: Int!) {
  Listing { getListingExtendedDetails(id: $id) { ${extendedDetailsFields} } }
}` as Document<'GET_LISTING_EXTENDED_DETAILS'>;

export const UPSERT_EXTENDED_LISTING = /* GraphQL */ `
mutation upsertExtendedListing($id: Int!, $details: ListingExtendedDetailsInput!) {
  Listing {
    upsertListingExtendedDetails(listing_id: $id, listing_extended_details: $details) {
      ${extendedDetailsFields}
    }
  }
}` as Document<'UPSERT_EXTENDED_LISTING'>;

export const GET_GENERIC_LOAN_TEXT = /* GraphQL */ `
query getGenericLoanText {
  Info {
    configurations {
      financing_texts {
        promotional_text { ar en }
        button_text { ar en }
        financing_card_text { ar en }
        financing_card_sub_text { ar en }
        financing_card_button { ar en }
      }
    }
  }
}` as Document<'GET_GENERIC_LOAN_TEXT'>;

export const GET_PHONE_AS_STRING = /* GraphQL */ `
query getPhoneAsString($id: Int!, $whatsapp: Boolean!) {
  Listing { getPhoneAsString(id: $id, whatsapp: $whatsapp) }
}` as Document<'GET_PHONE_AS_STRING'>;

export const USER_GET_VIDEO_ACCESS = /* GraphQL */ `
query getVideoAccess($fileName: String) {
  User { getVideoAccess(fileName: $fileName) }
}` as Document<'USER_GET_VIDEO_ACCESS'>;

export const USER_CREATE_FAV = /* GraphQL */ `
mutation createFav($fav: Int!) {
  User { createFav(fav: $fav) { ...User } }
}
${userFragment}` as Document<'USER_CREATE_FAV'>;

export const USER_DELETE_FAV = /* GraphQL */ `
mutation deleteFav($fav: Int!) {
  User { deleteFav(fav: $fav) { ...User } }
}
${userFragment}` as Document<'USER_DELETE_FAV'>;

export const USER_ADD_SELF_CRM = /* GraphQL */ `
mutation addSelfCRM($id: Int!, $user_id: Int!) {
  User { addSelfCRM(id: $id, user_id: $user_id) }
}` as Document<'USER_ADD_SELF_CRM'>;

export const FOLLOW_SIMILAR_LISTINGS = /* GraphQL */ `
mutation followSimilarListings($listing_id: Int!) {
  User { followSimilarListings(listing_id: $listing_id) }
}` as Document<'FOLLOW_SIMILAR_LISTINGS'>;

export const UNFOLLOW_SIMILAR_LISTINGS = /* GraphQL */ `
mutation unfollowSimilarListings($listing_id: Int!) {
  User { unfollowSimilarListings(listing_id: $listing_id) }
}` as Document<'UNFOLLOW_SIMILAR_LISTINGS'>;

export const CREATE_REVIEW = /* GraphQL */ `
mutation create(
  $user_id: Int!
  $content: String
  $listing_id: Int
  $device_key: String!
  $value: Int
  $reason: String
) {
  Review {
    create(
      user_id: $user_id
      content: $content
      listing_id: $listing_id
      device_key: $device_key
      value: $value
      reason: $reason
    )
  }
}` as Document<'CREATE_REVIEW'>;

export const REPORT_AD = /* GraphQL */ `
mutation report($id: Int!, $reason: ReportReasons!, $content: String) {
  Report { create(id: $id, reason: $reason, content: $content) }
}` as Document<'REPORT_AD'>;

export const REPORT_ANNOYING_CALL = /* GraphQL */ `
mutation reportCall(
  $phone: String!
  $listingId: Int!
  $media: AnnoyingCallReportMedia!
  $reason: AnnoyingCallReportReason!
  $note: String
) {
  Report {
    reportAnnoyingCall(phone: $phone, listing_id: $listingId, media: $media, reason: $reason, note: $note)
  }
}` as Document<'REPORT_ANNOYING_CALL'>;

export const GET_ATTACHMENTS = /* GraphQL */ `
query getAttachments($listing_id: Int!) {
  Listing { getAttachments(listing_id: $listing_id) { attachment_id attachment_name content url } }
}` as Document<'GET_ATTACHMENTS'>;

export const ADD_ATTACHMENT = /* GraphQL */ `
mutation addAttachment($listing_id: Int!, $attachment_name: AttachmentNames!, $content: String!) {
  Listing {
    addAttachment(
      attachment: { listing_id: $listing_id, attachment_name: $attachment_name, content: $content }
    ) {
      attachment_id attachment_name content related_attachment url
    }
  }
}` as Document<'ADD_ATTACHMENT'>;

export const UPDATE_ATTACHMENT = /* GraphQL */ `
mutation updateAttachment($attachment_id: String!, $attachment: AttachmentInput!) {
  Listing {
    updateAttachment(attachment_id: $attachment_id, attachment: $attachment) {
      attachment_id attachment_name content
    }
  }
}` as Document<'UPDATE_ATTACHMENT'>;

export const DELETE_ATTACHMENT = /* GraphQL */ `
mutation deleteAttachment($attachment_id: String!) {
  Listing { deleteAttachment(attachment_id: $attachment_id) }
}` as Document<'DELETE_ATTACHMENT'>;

export const ADD_LISTING_DELEGATION = /* GraphQL */ `
mutation addDelegation($listing_id: Int!, $delegation_id: String, $delegation_img: String) {
  Listing {
    addDelegation(listing_id: $listing_id, delegation_id: $delegation_id, delegation_img: $delegation_img) {
      ...Listing
    }
  }
}
${listingFragment}` as Document<'ADD_LISTING_DELEGATION'>;

export const ADD_GROUP_HOUSING = /* GraphQL */ `
mutation addGroupHousing($listingId: Int!, $groupHousingLicense: String!) {
  Listing {
    addGroupHousing(listing_id: $listingId, group_housing_license: $groupHousingLicense) {
      id
      user { phone name img type paid fee review iam_verified }
    }
  }
}` as Document<'ADD_GROUP_HOUSING'>;

export const BOOSTING_OPTIONS = /* GraphQL */ `
query boostingOptions($category: Int!) {
  Listing { boostingOptions(category: $category) { text sub price option type_id } }
}` as Document<'BOOSTING_OPTIONS'>;

export const PAUSE_BOOSTED = /* GraphQL */ `
mutation pauseBoosted($id: Int!) {
  Listing { pauseBoosted(id: $id) { id } }
}` as Document<'PAUSE_BOOSTED'>;

export const RESUME_BOOSTED = /* GraphQL */ `
mutation resumeBoosted($id: Int!) {
  Listing { resumeBoosted(id: $id) { id } }
}` as Document<'RESUME_BOOSTED'>;

export const GET_FULL_STATS = /* GraphQL */ `
query getFullStats($id: Int!) {
  Listing {
    full_stats(id: $id) {
      counters {
        impressions views leads screens calls answers msgs shared favorited whatsapp location_clicks play_video
      }
      last_week_stats { day impressions views leads }
    }
  }
}` as Document<'GET_FULL_STATS'>;

export const LOG_LISTING_SPACE_FEES_ACTIONS = /* GraphQL */ `
mutation logListingSpaceFeesActions($listing_id: Int!, $action: String!, $text: String) {
  Listing { logListingSpaceFeesActions(listing_id: $listing_id, action: $action, text: $text) }
}` as Document<'LOG_LISTING_SPACE_FEES_ACTIONS'>;

export const VERIFY_IDENTITY = /* GraphQL */ `
mutation verifyIdentity($listing_id: Int!) {
  User { verifyIdentity(listing_id: $listing_id) }
}` as Document<'VERIFY_IDENTITY'>;

export const VERIFY_IDENTITY_OTP = /* GraphQL */ `
mutation verifyIdentityOtp($otp: String!) {
  User { verifyIdentityOtp(otp: $otp) }
}` as Document<'VERIFY_IDENTITY_OTP'>;

export const SHARE_UNIQUE_LISTING_OWNER_LINK = /* GraphQL */ `
query shareUniqueListingOwnerLink($listing_id: Int!, $owner_phone: String) {
  User { shareUniqueListingOwnerLink(listing_id: $listing_id, owner_phone: $owner_phone) }
}` as Document<'SHARE_UNIQUE_LISTING_OWNER_LINK'>;

export const GET_UNIQUE_LISTINGS = /* GraphQL */ `
query getMyUniqueListings {
  Listing { getMyUniqueListings { total listings { ...Listing } } }
}
fragment Listing on MFullListing {
  id
  location { lat lng }
  special imgs price address boosted category premium ac age apts area backyard basement beds car_entrance
  city_id create_time direction_id district_id province_id driver duplex extra_unit family family_section
  fb fl furnished has_img imgs_desc ketchen last_update refresh lift livings maid men_place meter_price
  playground pool rent_period rooms stairs stores status street_direction street_width tent trees type
  user_id
  user { phone name img type paid fee review }
  user_type vb wc wells women_place content verified has_video
  videos { video thumbnail }
  employee { phone name img }
  employee_user_id mgr_user_id unique_listing virtual_tour_link
}` as Document<'GET_UNIQUE_LISTINGS'>;
