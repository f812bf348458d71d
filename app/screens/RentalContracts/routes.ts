import type { Routes } from '@/app/core/navigation';
import type { ContractFields } from './values';

interface PageParams {
  fields: ContractFields;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      LeaseContract: undefined;
      ResidentialContractPartiesForm: PageParams;
      ResidentialContractPriceForm: PageParams;
      ResidentialContractDetailsFirstForm: PageParams;
      ResidentialContractDetailsSecondForm: PageParams;
      CommercialContractPartiesForm: PageParams;
      CommercialContractPriceForm: PageParams;
      CommercialContractDetailsForm: PageParams;
    }
  }
}

const page = { animation: 'none', about: ({ fields }: Partial<PageParams>) => fields } as const;

export const rentalContractRoutes = {
  LeaseContract: {
    trackedAs: 'request_ejar',
    load: () => import('./entry/LeaseContracts').then((module) => module.LeaseContracts),
  },
  ResidentialContractPartiesForm: {
    forMembers: true,
    ...page,
    load: () =>
      import('./residential/ResidentialContractPartiesForm').then(
        (module) => module.ResidentialContractPartiesForm,
      ),
  },
  ResidentialContractPriceForm: {
    forMembers: true,
    ...page,
    load: () =>
      import('./residential/ResidentialContractPriceForm').then(
        (module) => module.ResidentialContractPriceForm,
      ),
  },
  ResidentialContractDetailsFirstForm: {
    forMembers: true,
    ...page,
    load: () =>
      import('./residential/ResidentialContractDetailsFirstForm').then(
        (module) => module.ResidentialContractDetailsFirstForm,
      ),
  },
  ResidentialContractDetailsSecondForm: {
    forMembers: true,
    ...page,
    load: () =>
      import('./residential/ResidentialContractDetailsSecondForm').then(
        (module) => module.ResidentialContractDetailsSecondForm,
      ),
  },
  CommercialContractPartiesForm: {
    forMembers: true,
    ...page,
    load: () =>
      import('./commercial/CommercialContractPartiesForm').then(
        (module) => module.CommercialContractPartiesForm,
      ),
  },
  CommercialContractPriceForm: {
    forMembers: true,
    ...page,
    load: () =>
      import('./commercial/CommercialContractPriceForm').then((module) => module.CommercialContractPriceForm),
  },
  CommercialContractDetailsForm: {
    forMembers: true,
    ...page,
    load: () =>
      import('./commercial/CommercialContractDetailsForm').then(
        (module) => module.CommercialContractDetailsForm,
      ),
  },
} satisfies Partial<Routes>;
