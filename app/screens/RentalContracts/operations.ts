import { ask, order } from '@/app/api/ask';
import { orderUntold } from '@/app/api/orderOnce';
import type { Variables } from '@/contract/document';
import {
  CREATE_COMMERCIAL_RENT_CONTRACT,
  CREATE_RESIDENTIAL_RENT_CONTRACT,
  EJAR_FEES,
  EJAR_FEES_PUBLIC,
} from './documents';

export type ResidentialRentContract = Variables<'CREATE_RESIDENTIAL_RENT_CONTRACT'>['contract'];
export type CommercialRentContract = Variables<'CREATE_COMMERCIAL_RENT_CONTRACT'>['contract'];

export const fetchEjarFees = () => ask('auth', EJAR_FEES, ({ Info }) => Info.EjarInfo);

export const fetchEjarFeesPublic = () =>
  ask('open', EJAR_FEES_PUBLIC, ({ Offices }) => Offices.Ejar.EjarInfo);

export const createResidentialRentContract = (contract: ResidentialRentContract) =>
  orderUntold('createResidentialRentContract', () =>
    order(
      'auth',
      CREATE_RESIDENTIAL_RENT_CONTRACT,
      ({ Requests }) => Requests.residentialRentContract !== false,
      {
        contract,
      },
    ),
  );

export const createCommercialRentContract = (contract: CommercialRentContract) =>
  orderUntold('createCommercialRentContract', () =>
    order(
      'auth',
      CREATE_COMMERCIAL_RENT_CONTRACT,
      ({ Requests }) => Requests.commercialRentContract !== false,
      {
        contract,
      },
    ),
  );
