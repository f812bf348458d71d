import { type ApiResult, runQuery } from '@/app/api/graphql';
import { asList } from '@/app/core/helpers';
import {
  ADD_LISTING_RULES_AGREEMENT,
  ADD_LISTING_RULES_SUCCESS_MESSAGE,
  GET_ADDING_LISTING_CONFIG,
} from './documents';

export async function getAddingListingConfig(category: number) {
  const config = await runQuery(
    'auth',
    GET_ADDING_LISTING_CONFIG,
    ({ Listing }) => Listing.getAddingListingConfig,
    { category },
  );
  const fields = asList(config?.category_fields?.fields);
  // If the category has no fields, return null for `category_fields`, so that callers show an error. An empty
  // form would publish a listing without a price.
  return (
    config && { ...config, category_fields: fields.length ? { ...config.category_fields, fields } : null }
  );
}

export type AddingListingConfig = ApiResult<typeof getAddingListingConfig>;

/** Loads the messages that the user sees after adding a listing. */
export const addListingRulesSuccessMessage = () =>
  runQuery(
    'open',
    ADD_LISTING_RULES_SUCCESS_MESSAGE,
    ({ Info }) => Info.configurations.add_listing_rules?.success_add_listing_message,
  );

/** Loads the ad fees and notes as a JSON string. */
export const addListingRulesAgreement = () =>
  runQuery(
    'open',
    ADD_LISTING_RULES_AGREEMENT,
    ({ Info }) => Info.configurations.add_listing_rules?.agreement,
  );
