import type { Document } from '@/contract/document';

export const CREATE_CONSTRUCTION_REQUEST = /* GraphQL */ `
mutation create($type: RequestType!, $construction: Construction, $contract: Contract) {
  Request { create(type: $type, construction: $construction, contract: $contract) }
}` as Document<'CREATE_CONSTRUCTION_REQUEST'>;

export const STC_CONFIGURATIONS_QUERY = /* GraphQL */ `
query {
  Info {
    stc_configurations {
      header_text
      services { icon text link icon_png }
      banners { img link }
    }
  }
}` as Document<'STC_CONFIGURATIONS_QUERY'>;
