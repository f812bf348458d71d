import { createWithoutDuplicates } from '@/app/api/createWithoutDuplicates';
import { type ApiResult, runMutation, runQuery } from '@/app/api/graphql';
import { asList } from '@/app/core/helpers';
import type { Variables } from '@/contract/document';
import {
  addContractPartiesQuery,
  createContractMutation,
  getConfigurationsQuery,
  getContractByIdQuery,
  getDraftHTMLAgreementQuery,
  getExampleQuery,
  getMyContractsDocumentationsQuery,
} from './documents';

export type ContractInfo = Variables<'addContractPartiesQuery'>['contract_info'];

export const getDocumentationConfigurations = () =>
  runQuery('auth', getConfigurationsQuery, ({ AgentsVerification }) => AgentsVerification.getConfigurations);

// Returns whether an agreement is unfinished. If the response to `createContract` was lost, a retry looks for
// the new agreement in the user's list. It must skip finished agreements, which are older, even if they have
// the same property and price.
const isUnfinished = (status?: string | null) =>
  status === 'pending_wathq' || status === 'pending_agreement_information';

/** Creates an agreement and returns its id. */
export const createContract = ({ property }: Variables<'createContractMutation'>) =>
  createWithoutDuplicates(
    'createContract',
    property,
    async (sent) =>
      asList((await getMyContractsDocumentations({ offset: 0 }))?.contracts).find(
        (contract) =>
          isUnfinished(contract.contract_status) &&
          contract.category_id === sent?.category_id &&
          contract.property_deed_id === sent?.property_deed_id &&
          contract.property_value === sent?.property_value,
      )?.id,
    () =>
      runMutation(
        'auth',
        createContractMutation,
        ({ AgentsVerification }) => AgentsVerification.newContract?.id,
        {
          property,
        },
      ),
  );

export const getMyContractsDocumentations = (variables: Variables<'getMyContractsDocumentationsQuery'>) =>
  runQuery(
    'auth',
    getMyContractsDocumentationsQuery,
    ({ AgentsVerification }) => AgentsVerification.getMyContracts,
    variables,
  );

/** An agreement with the fields that the list query returns. */
export type MyAgreement = NonNullable<ApiResult<typeof getMyContractsDocumentations>['contracts']>[number];

export const getContractById = (variables: Variables<'getContractByIdQuery'>) =>
  runQuery(
    'auth',
    getContractByIdQuery,
    ({ AgentsVerification }) => AgentsVerification.getContractById,
    variables,
  );

export type AgentContract = ApiResult<typeof getContractById>;

export const getExample = (variables: Variables<'getExampleQuery'>) =>
  runQuery('auth', getExampleQuery, ({ AgentsVerification }) => AgentsVerification.getExampleText, variables);

export const getDraftHTMLAgreement = (variables: Variables<'getDraftHTMLAgreementQuery'>) =>
  runQuery(
    'auth',
    getDraftHTMLAgreementQuery,
    ({ AgentsVerification }) => AgentsVerification.getDraftHTMLAgreement,
    variables,
  );

export const addContractParties = (variables: Variables<'addContractPartiesQuery'>) =>
  runMutation(
    'auth',
    addContractPartiesQuery,
    ({ AgentsVerification }) => AgentsVerification.addContractParties !== false,
    variables,
  );
