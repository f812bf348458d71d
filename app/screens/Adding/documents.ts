/*
 * Holds the GraphQL texts for adding a listing: the check of a category, the success messages and
 * the agreement to the rules. Each is cast to a `Document` type that carries its name.
 */
import type { Document } from '@/contract/document';

/**
 * TypeScript doesn't compare the cast with the query text, so keep the two in step.
 */
export const GET_ADDING_LISTING_CONFIG = /* GraphQL */ `
query getAddingListingConfig($category: Int!) {
  Listing {
    getAddingListingConfig(category: $category) {
      allow_adding
      add_listing_pop_message { show title_ar title_en message_ar message_en buttons }
      category_fields { id ar en order fields }
      ad_license_number { show hint mandatory }
    }
  }
}` as Document<'GET_ADDING_LISTING_CONFIG'>;

export const ADD_LISTING_RULES_SUCCESS_MESSAGE = /* GraphQL */ `
{
  Info {
    configurations {
      add_listing_rules {
        success_add_listing_message { marketing_request { ar en } licensed_listing { ar en } }
      }
    }
  }
}` as Document<'ADD_LISTING_RULES_SUCCESS_MESSAGE'>;

export const ADD_LISTING_RULES_AGREEMENT = /* GraphQL */ `
{
  Info { configurations { add_listing_rules { agreement } } }
}` as Document<'ADD_LISTING_RULES_AGREEMENT'>;
