import type { Document } from '@/contract/document';

export const GET_LICENSING_REQUESTS = /* GraphQL */ `
{
  LicensingRequests {
    getLicensingRequests(
      statuses: [paid, error_in_contract_issuing, error_in_contract_issuing_poa_required, contract_issued]
    ) {
      licensing_requests { id listing_id status }
      total
    }
  }
}` as Document<'GET_LICENSING_REQUESTS'>;
