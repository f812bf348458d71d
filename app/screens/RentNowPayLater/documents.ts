/*
 * Holds the GraphQL texts for applying for a rent plan and for offering one. The cast to Document
 * ties a text to the types under its key, but TypeScript doesn't compare the two, so they have to
 * be changed together.
 */
import type { Document } from '@/contract/document';

/**
 * The id requested here is the one that the detail and schedule routes read from their detail
 * param.
 */
export const CREATE_RNPL_APPLICATION = /* GraphQL */ `
mutation createRentNowPayLaterApplication($listing_id: Int!, $data: RentNowPayLaterApplicationInput!) {
  Listing {
    createRentNowPayLaterApplication(listing_id: $listing_id, data: $data) {
      id status tenant_monthly_income tenant_total_obligations down_payment monthly_payment total_payment
      listing_id
    }
  }
}` as Document<'CREATE_RNPL_APPLICATION'>;

/**
 * The mutation selects no fields of its result, which GraphQL allows for plain values but not for
 * objects.
 */
export const ENABLE_RENT_NOW_PAY_LATER = /* GraphQL */ `
mutation enableRentNowPayLater(
  $listing_id: Int!, $rnpl_price: Float!, $rnpl_services_fees: Float!,
  $rnpl_commission: Float!, $rnpl_deposit: Float!
) {
  Listing {
    enableRentNowPayLater(
      listing_id: $listing_id, rnpl_price: $rnpl_price, rnpl_services_fees: $rnpl_services_fees,
      rnpl_commission: $rnpl_commission, rnpl_deposit: $rnpl_deposit
    )
  }
}` as Document<'ENABLE_RENT_NOW_PAY_LATER'>;
