import type { Document } from '@/contract/document';
import { listingFragment } from '../../fragments/documents';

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

export const GET_UNIQUE_LISTING_FEE = /* GraphQL */ `
query getUniqueListingFee {
  Listing { getUniqueListingFee { type_id name value transaction_category description } }
}` as Document<'GET_UNIQUE_LISTING_FEE'>;

export const REPORT_UNIQUE_LISTING = /* GraphQL */ `
mutation reportUniqueListing($listing_id: Int!, $reported_listing_id: Int!) {
  Listing { reportUniqueListing(listing_id: $listing_id, reported_listing_id: $reported_listing_id) }
}` as Document<'REPORT_UNIQUE_LISTING'>;
