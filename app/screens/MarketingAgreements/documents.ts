import type { Document } from '@/contract/document';

export const getConfigurationsQuery = /* GraphQL */ `
query {
  AgentsVerification { getConfigurations }
}` as Document<'getConfigurationsQuery'>;

export const createContractMutation = /* GraphQL */ `
mutation createContract($property: PropertyInfoInput) {
  AgentsVerification { newContract(property: $property) { id } }
}` as Document<'createContractMutation'>;

export const getMyContractsDocumentationsQuery = /* GraphQL */ `
query getMyContracts($active: Boolean, $offset: Int) {
  AgentsVerification {
    getMyContracts(active: $active, offset: $offset) {
      total_contracts
      contracts {
        id
        uuid
        category_id
        property_deed_id
        wathq_property_type
        wathq_property_location_desc
        contract_status
        property_value
        active
      }
    }
  }
}` as Document<'getMyContractsDocumentationsQuery'>;

export const getContractByIdQuery = /* GraphQL */ `
query getContractById($contract_id: Int!) {
  AgentsVerification {
    getContractById(contract_id: $contract_id) {
      id
      contract_status
      uuid
      category_id
      property_deed_id
      property_value
      wathq_property_type
      wathq_property_location_desc
      wathq_property_area
      wathq_property_city
      active
    }
  }
}` as Document<'getContractByIdQuery'>;

export const getExampleQuery = /* GraphQL */ `
query getExample($example: AgentContractExample) {
  AgentsVerification { getExampleText(example: $example) }
}` as Document<'getExampleQuery'>;

export const getDraftHTMLAgreementQuery = /* GraphQL */ `
query getDraftHTMLAgreement($contract_id: Int!, $contract_info: ContractInfoInput!) {
  AgentsVerification { getDraftHTMLAgreement(contract_id: $contract_id, contract_info: $contract_info) }
}` as Document<'getDraftHTMLAgreementQuery'>;

export const addContractPartiesQuery = /* GraphQL */ `
mutation addContractParties($contract_id: Int!, $contract_info: ContractInfoInput!) {
  AgentsVerification { addContractParties(contract_id: $contract_id, contract_info: $contract_info) }
}` as Document<'addContractPartiesQuery'>;
