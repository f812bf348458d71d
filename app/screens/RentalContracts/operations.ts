import { sendOrThrowDuplicateWarning } from '@/app/api/createWithoutDuplicates';
import { runMutation, runQuery } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import {
  CREATE_COMMERCIAL_RENT_CONTRACT,
  CREATE_RESIDENTIAL_RENT_CONTRACT,
  EJAR_FEES,
  EJAR_FEES_PUBLIC,
} from './documents';

export type ResidentialRentContract = Variables<'CREATE_RESIDENTIAL_RENT_CONTRACT'>['contract'];
export type CommercialRentContract = Variables<'CREATE_COMMERCIAL_RENT_CONTRACT'>['contract'];

export const fetchEjarFees = () => runQuery('auth', EJAR_FEES, ({ Info }) => Info.EjarInfo);

export const fetchEjarFeesPublic = () =>
  runQuery('open', EJAR_FEES_PUBLIC, ({ Offices }) => Offices.Ejar.EjarInfo);

export const createResidentialRentContract = (contract: ResidentialRentContract) =>
  sendOrThrowDuplicateWarning('createResidentialRentContract', () =>
    runMutation(
      'auth',
      CREATE_RESIDENTIAL_RENT_CONTRACT,
      ({ Requests }) => Requests.residentialRentContract !== false,
      {
        contract,
      },
    ),
  );

export const createCommercialRentContract = (contract: CommercialRentContract) =>
  sendOrThrowDuplicateWarning('createCommercialRentContract', () =>
    runMutation(
      'auth',
      CREATE_COMMERCIAL_RENT_CONTRACT,
      ({ Requests }) => Requests.commercialRentContract !== false,
      {
        contract,
      },
    ),
  );
