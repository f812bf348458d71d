import type { Document } from '@/contract/document';

export const VALIDATE_LICENSING_REQUEST = /* GraphQL */ `
query validateLicensingRequestInfo(
  $rega_deed_id: String!
  $rega_deed_owner_id: String!
  $rega_contract_approver_birth_date: String!
  $rega_deed_owner_type: LicensingRequestOwnerTypes!
  $rega_contract_approver_id: String
  $rega_contract_approver_poa: String
) {
  LicensingRequests {
    validateLicensingRequestInfo(
      rega_deed_id: $rega_deed_id
      rega_deed_owner_id: $rega_deed_owner_id
      rega_contract_approver_birth_date: $rega_contract_approver_birth_date
      rega_deed_owner_type: $rega_deed_owner_type
      rega_contract_approver_id: $rega_contract_approver_id
      rega_contract_approver_poa: $rega_contract_approver_poa
    ) {
      status
      message
      rega_contract_approver_birth_date
    }
  }
}` as Document<'VALIDATE_LICENSING_REQUEST'>;

const page = /* GraphQL */ `
  title
  image
  subtitle
  sections { title bullets }
  table { headers rows }
  continue_button_text
  notes
  subscription_button { note text show_button }
`;

export const GET_LICENSING_BY_TARVIK_CONFIG = /* GraphQL */ `
{
  Info {
    configurations {
      licensing_by_tarvik_en { ${page} }
      licensing_by_tarvik_ar { ${page} }
    }
  }
}` as Document<'GET_LICENSING_BY_TARVIK_CONFIG'>;
