import type { Document } from '@/contract/document';

export const ADD_DEED_INFO = /* GraphQL */ `
mutation addDeedInfo(
  $id: Int!
  $deed_code: Float!
  $deed_img: String!
  $owner_id: Float!
  $id_type: DeedIdTypes
) {
  Listing {
    addDeedInfo(id: $id, deed_code: $deed_code, deed_img: $deed_img, owner_id: $owner_id, id_type: $id_type)
  }
}` as Document<'ADD_DEED_INFO'>;

export const CREATE_AND_SHARE_VERIFIED_LISTING_LINK = /* GraphQL */ `
mutation createAndShareVerifiedListingLink($listing_id: Int!, $owner_phone: String) {
  Listing { createAndShareVerifiedListingLink(listing_id: $listing_id, owner_phone: $owner_phone) }
}` as Document<'CREATE_AND_SHARE_VERIFIED_LISTING_LINK'>;
