import { createOnce } from '@/app/api/createOnce';
import { type Found, runMutation, runQuery } from '@/app/api/graphql';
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

// What was agreed on with somebody else may be about the same property, at the same price.
const isWaitingForParties = (status?: string | null) =>
  status === 'pending_wathq' || status === 'pending_agreement_information';

/** Gives the number of the new agreement. */
export const createContract = ({ property }: Variables<'createContractMutation'>) =>
  createOnce(
    'createContract',
    property,
    async (sent) =>
      asList((await getMyContractsDocumentations({ offset: 0 }))?.contracts).find(
        (own) =>
          isWaitingForParties(own.contract_status) &&
          own.category_id === sent?.category_id &&
          own.property_deed_id === sent?.property_deed_id &&
          own.property_value === sent?.property_value,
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

/** An agreement with the fields that the list asks for. */
export type MyAgreement = NonNullable<Found<typeof getMyContractsDocumentations>['contracts']>[number];

export const getContractById = (variables: Variables<'getContractByIdQuery'>) =>
  runQuery(
    'auth',
    getContractByIdQuery,
    ({ AgentsVerification }) => AgentsVerification.getContractById,
    variables,
  );

export type AgentContract = Found<typeof getContractById>;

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
