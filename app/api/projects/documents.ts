import type { Document } from '@/contract/document';

const metaFields = 'meta_key_id meta_key_name { ar en } value_type';
const metaIcons = 'icon_url_png icon_url_svg';

export const PROJECT_WITHOUT_LISTING_FRAGMENT = /* GraphQL */ `
fragment ProjectsWithoutListingFragment on RealEstatesProject {
  id title title_en
  polygon { lat lng }
  location { lat lng }
  cover_img description description_en
  features { title icon link }
  imgs icon starting_price marker_type marker_color menu_images bookable introducing_document
  preview_video { title link thumbnail }
  virtual_tour { title link thumbnail }
  number_of_apartments number_of_floors number_of_villas number_of_lands
  project_financing_down_payment project_cash_down_payment
  meta_data {
    support_banks { ${metaFields} value ${metaIcons} }
    features { ${metaFields} value ${metaIcons} }
    facilities { ${metaFields} value ${metaIcons} }
    warranty_and_maintenance { ${metaFields} value { ar en } ${metaIcons} }
  }
  nearby_landmarks { landmark_id name { ar en } distance_in_km }
  require_iam_to_book features_meta_key_ids facilities_meta_key_ids
  real_estate_developer { name logo_img about }
}`;

export const GET_REAL_ESTATE_PROJECTS = /* GraphQL */ `
query (
  $my_location: LocationInput
  $polygon: [LocationInput!]
  $whereInput: WhereInput!
  $fromInput: Int
  $premium: Boolean
  $sort: SortInput
  $dailyRentingInput: DailyRentingFilter
  $bookableProjectsFilter: BookableProjectFilter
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
      bookable_project_filter: $bookableProjectsFilter
    ) {
      projects { ...ProjectsWithoutListingFragment }
    }
  }
}
${PROJECT_WITHOUT_LISTING_FRAGMENT}` as Document<'GET_REAL_ESTATE_PROJECTS'>;
