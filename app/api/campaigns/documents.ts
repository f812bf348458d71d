import type { Document } from '@/contract/document';
import { listingFields } from '../fragments/documents';

const campaignFields = `id listing_id user_id daily_budget next_daily_budget campaign_category status
  start_datetime end_datetime created_at updated_at`;

export const GET_SOV_CAMPAIGNS = /* GraphQL */ `
query {
  SovCampaign { list { list { ${campaignFields} listing_title listing_imgs } total } }
}` as Document<'GET_SOV_CAMPAIGNS'>;

export const CREATE_CAMPAIGN = /* GraphQL */ `
mutation create($data: SovCampaignCreateInput!) {
  SovCampaign {
    create(data: $data) { ${campaignFields} first_activation_date listing_title listing_imgs }
  }
}` as Document<'CREATE_CAMPAIGN'>;

export const GET_SOV_CAMPAIGN_DETAILS = /* GraphQL */ `
query getFullCampaignDetails($sov_campaign_id: Int!) {
  SovCampaign {
    getFullCampaignDetails(sov_campaign_id: $sov_campaign_id) {
      sov_campaign { ${campaignFields} }
      listing { ${listingFields} }
      sov_daily_stats {
        budget views calls screens whatsapp favorited msgs answers shared impressions start_datetime
        end_datetime
      }
    }
  }
}` as Document<'GET_SOV_CAMPAIGN_DETAILS'>;

export const UPDATE_SOV_CAMPAIGN = /* GraphQL */ `
mutation updateSovCampaign($sov_campaign_id: Int!, $data: SovCampaignUpdateInput!) {
  SovCampaign { update(sov_campaign_id: $sov_campaign_id, data: $data) { message } }
}` as Document<'UPDATE_SOV_CAMPAIGN'>;

export const STOP_SOV_CAMPAIGN = /* GraphQL */ `
mutation stopSovCampaign($sov_campaign_id: Int!) {
  SovCampaign { stop(sov_campaign_id: $sov_campaign_id) { message } }
}` as Document<'STOP_SOV_CAMPAIGN'>;

export const ACTIVATE_SOV_CAMPAIGN = /* GraphQL */ `
mutation activateSovCampaign($sov_campaign_id: Int!) {
  SovCampaign { activate(sov_campaign_id: $sov_campaign_id) { message } }
}` as Document<'ACTIVATE_SOV_CAMPAIGN'>;

export const CALCULATE_VIEW_PERCENTAGE = /* GraphQL */ `
query calculateViewPercentages(
  $listing_id: Int!
  $daily_budget: Float!
  $campaign_category: SovCampaignCategoryEnum!
  $radius: Int
) {
  SovCampaign {
    calculateViewPercentages(
      listing_id: $listing_id
      daily_budget: $daily_budget
      campaign_category: $campaign_category
      radius: $radius
    ) { city_view_percentage district_view_percentage radius_view_percentage }
  }
}` as Document<'CALCULATE_VIEW_PERCENTAGE'>;
