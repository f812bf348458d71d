import type { Document } from '@/contract/document';

export const FIND_PRIVATE_LISTING = /* GraphQL */ `
query findPrivateListing {
  PrivateListing {
    find {
      listings {
        id ac age apts area backyard basement beds car_entrance category city_id create_time direction_id
        district_id province_id driver duplex extra_unit family family_section fb fl furnished has_img imgs
        imgs_desc ketchen last_update refresh lift livings
        location { lat lng }
        maid men_place meter_price playground pool premium price rent_period rooms stairs stores status
        street_direction street_width tent trees type user_id vb wc wells women_place has_video
        videos { video thumbnail orientation }
        verified special
        subscription { phones about name img }
        mgr_user_id
        stc_coverage { fifth_generation fourth_generation fiber }
        appraisal_id appraisal virtual_tour_link
        map_premium_services { logo name distance_in_km }
        project_id
        project {
          id title description imgs icon starting_price marker_color cover_img
          location { lat lng }
        }
        approved gh_id private_listing blur location_circle_radius address content
      }
      total
    }
  }
}` as Document<'FIND_PRIVATE_LISTING'>;

const variableDeclarations = `
  $type: PrivateListingTypes!
  $category: Int!
  $duration_in_months: Int
  $deed_id: String
  $attached_file: String
  $content: String
  $price: Float
`;
const variableArguments = `
  type: $type
  category: $category
  duration_in_months: $duration_in_months
  deed_id: $deed_id
  attached_file: $attached_file
  content: $content
  price: $price
`;

export const SUBMIT_PRIVATE_LISTING_AGREEMENT = /* GraphQL */ `
query submitPrivateListingAgreement(${variableDeclarations}) {
  PrivateListing { submitPrivateListingAgreement(${variableArguments}) }
}` as Document<'SUBMIT_PRIVATE_LISTING_AGREEMENT'>;

export const SUBMIT_PRIVATE_LISTING = /* GraphQL */ `
mutation submitPrivateListing(${variableDeclarations}) {
  PrivateListing { submitPrivateListing(${variableArguments}) }
}` as Document<'SUBMIT_PRIVATE_LISTING'>;
