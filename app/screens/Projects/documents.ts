import { listingFields } from '@/app/api/fragments/documents';
import type { Document } from '@/contract/document';

const metaFields = 'meta_key_id meta_key_name { ar en } value_type';
const metaIcons = 'icon_url_png icon_url_svg';

export const SEARCH_PROJECT_LISTING = /* GraphQL */ `
query ($whereInput: WhereInput!, $fromInput: Int, $sortInput: SortInput) {
  Search {
    find(from: $fromInput, where: $whereInput, sort: $sortInput, size: 50, bookable_unit_filter: {}) {
      projects { listings { ${listingFields} bookable_unit_interested_users_count } }
      total
    }
  }
}` as Document<'SEARCH_PROJECT_LISTING'>;

export const MUTATION_PROJECT_BOOK_UNIT = /* GraphQL */ `
mutation ($project_id: Int!, $listing_id: Int!) {
  RealEstateProjectOperations { bookUnit(project_id: $project_id, listing_id: $listing_id) }
}` as Document<'MUTATION_PROJECT_BOOK_UNIT'>;

export const PROJECT_DETAILS_FRAGMENT = /* GraphQL */ `
fragment ProjectDetailsFragment on RealEstateProjectDetails {
  id title title_en
  location { lat lng }
  polygon { lat lng }
  cover_img description description_en
  features { title icon link }
  imgs icon starting_price marker_type marker_color menu_images views bookable condition
  introducing_document
  preview_video { title link thumbnail }
  virtual_tour { title link thumbnail }
  number_of_apartments number_of_floors number_of_villas number_of_lands
  project_financing_down_payment project_cash_down_payment
  meta_data {
    support_banks { ${metaFields} value ${metaIcons} }
    features { ${metaFields} value ${metaIcons} }
    facilities { ${metaFields} value ${metaIcons} }
    warranty_and_maintenance { ${metaFields} ${metaIcons} value { ar en } }
    after_sale_services { ${metaFields} value ${metaIcons} }
  }
  nearby_landmarks { name { ar en } landmark_id distance_in_km }
  require_iam_to_book project_status project_type address area_min area_max price_from price_to
  phone whatsapp phone_get whatsapp_get listing_categories
  real_estate_developer { id name logo_img about }
}`;

export const GET_PROJECT_DETAILS = /* GraphQL */ `
query getProject($project_id: Int!) {
  RealEstateProjects { getProject(project_id: $project_id) { ...ProjectDetailsFragment } }
}
${PROJECT_DETAILS_FRAGMENT}` as Document<'GET_PROJECT_DETAILS'>;

export const GET_PROJECT_PHONE = /* GraphQL */ `
query getPhone($project_id: Int!) {
  RealEstateProjects { getPhone(project_id: $project_id) }
}` as Document<'GET_PROJECT_PHONE'>;

export const GET_PROJECT_WHATSAPP = /* GraphQL */ `
query getPhone($project_id: Int!) {
  RealEstateProjects { getWhatsapp(project_id: $project_id) }
}` as Document<'GET_PROJECT_WHATSAPP'>;

export const REGISTER_PROJECT_INTEREST = /* GraphQL */ `
mutation showInterestInProject($project_id: Int!) {
  RealEstateProjectOperations { showInterestInProject(project_id: $project_id) }
}` as Document<'REGISTER_PROJECT_INTEREST'>;

export const GET_PROJECT_DEVELOPER_INFO = /* GraphQL */ `
query getRealEstateProjectDeveloper($real_estate_developer_id: Int!) {
  RealEstateDeveloper {
    get(real_estate_developer_id: $real_estate_developer_id) {
      name phone logo_img cover_img about population surfaces units_count projects_count
      social_x social_snapchat social_instagram social_linkedin social_tiktok
    }
  }
}` as Document<'GET_PROJECT_DEVELOPER_INFO'>;

export const SEARCH_DEVELOPER_PROJECTS = /* GraphQL */ `
query searchDeveloperProjects($developer_id: Int!, $page: Int!, $limit: Int!, $sort: SortType) {
  RealEstateProjects {
    searchDeveloperProjects(developer_id: $developer_id, page: $page, limit: $limit, sort: $sort) {
      total total_page has_next_page
      list {
        id marker_type marker_color title title_en
        polygon { lat lng }
        location { lat lng }
        cover_img icon starting_price views project_status project_type address area_min area_max
        price_from price_to phone whatsapp listing_categories
      }
    }
  }
}` as Document<'SEARCH_DEVELOPER_PROJECTS'>;

export const CREATE_PROJECT_LEAD = /* GraphQL */ `
mutation createProjectLead($project_id: Int!) {
  Listing { createProjectLead(project_id: $project_id) }
}` as Document<'CREATE_PROJECT_LEAD'>;

export const INCREMENT_PROJECT_VIEWS = /* GraphQL */ `
mutation incrementViews($project_id: Int!) {
  RealEstateProjects { incrementViews(project_id: $project_id) }
}` as Document<'INCREMENT_PROJECT_VIEWS'>;
