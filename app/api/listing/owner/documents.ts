import type { Document } from '@/contract/document';
import { extendedDetailsFields, listingFragment } from '../../fragments/documents';

export const UPSERT_EXTENDED_LISTING = /* GraphQL */ `
mutation upsertExtendedListing($id: Int!, $details: ListingExtendedDetailsInput!) {
  Listing {
    upsertListingExtendedDetails(listing_id: $id, listing_extended_details: $details) {
      ${extendedDetailsFields}
    }
  }
}` as Document<'UPSERT_EXTENDED_LISTING'>;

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
