import type { Document } from '@/contract/document';
import { extendedDetailsFields, userFragment } from '../../fragments/documents';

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

export const GET_LISTING_EXTENDED_DETAILS = /* GraphQL */ `
query getListingExtendedDetails($id: Int!) {
  Listing { getListingExtendedDetails(id: $id) { ${extendedDetailsFields} } }
}` as Document<'GET_LISTING_EXTENDED_DETAILS'>;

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
