/*
 * Holds the GraphQL texts for loading contract fees and for creating contracts. The fees have two
 * queries, one for signed-in users and one for guests, and useEjarFees chooses between them.
 */
import type { Document } from '@/contract/document';

/**
 * The description fields hold JSON text with titles and features per language, which
 * parseContractDescriptions reads.
 */
export const EJAR_FEES = /* GraphQL */ `
query {
  Info {
    EjarInfo {
      residential { createdAt updatedAt type_id name value transaction_category description }
      commercial { createdAt updatedAt type_id name value transaction_category description }
      done_contracts
      residential_loyalty { desc_ar desc_en price }
      commercial_loyalty { desc_ar desc_en price }
      support_ids
    }
  }
}` as Document<'EJAR_FEES'>;

/**
 * The fees lie deeper here, under Offices.Ejar, so this result has to be unwrapped differently
 * from the one above. A field that the screens need has to be requested in both queries.
 */
export const EJAR_FEES_PUBLIC = /* GraphQL */ `
query {
  Offices {
    Ejar {
      EjarInfo {
        residential { createdAt updatedAt type_id name value transaction_category category_name description }
        commercial { createdAt updatedAt type_id name value transaction_category category_name description }
        residential_loyalty { desc_ar desc_en price }
        commercial_loyalty { desc_ar desc_en price }
        support_ids
        done_contracts
      }
    }
  }
}` as Document<'EJAR_FEES_PUBLIC'>;

/**
 * The whole contract travels as one variable, so its fields are not repeated here.
 */
export const CREATE_RESIDENTIAL_RENT_CONTRACT = /* GraphQL */ `
mutation residentialRentContract($contract: ResidentialRentContract!) {
  Requests { residentialRentContract(contract: $contract) }
}` as Document<'CREATE_RESIDENTIAL_RENT_CONTRACT'>;

export const CREATE_COMMERCIAL_RENT_CONTRACT = /* GraphQL */ `
mutation commercialRentContract($contract: CommercialRentContract!) {
  Requests { commercialRentContract(contract: $contract) }
}` as Document<'CREATE_COMMERCIAL_RENT_CONTRACT'>;
