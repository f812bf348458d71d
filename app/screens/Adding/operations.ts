import { type Found, runQuery } from '@/app/api/graphql';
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
  // A form without them would publish a home without a price.
  return (
    config && { ...config, category_fields: fields.length ? { ...config.category_fields, fields } : null }
  );
}

export type AddingListingConfig = Found<typeof getAddingListingConfig>;

/** What the user reads once a listing is there. */
export const addListingRulesSuccessMessage = () =>
  runQuery(
    'open',
    ADD_LISTING_RULES_SUCCESS_MESSAGE,
    ({ Info }) => Info.configurations.add_listing_rules?.success_add_listing_message,
  );

/** A JSON text: what an ad costs, and notes. */
export const addListingRulesAgreement = () =>
  runQuery(
    'open',
    ADD_LISTING_RULES_AGREEMENT,
    ({ Info }) => Info.configurations.add_listing_rules?.agreement,
  );
