import type { RouteDefinitions } from '@/app/core/navigation';
import type { ContractFields } from './values';

interface ContractStepParams {
  fields: ContractFields;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      LeaseContract: undefined;
      ResidentialContractPartiesForm: ContractStepParams;
      ResidentialContractPriceForm: ContractStepParams;
      ResidentialContractDetailsFirstForm: ContractStepParams;
      ResidentialContractDetailsSecondForm: ContractStepParams;
      CommercialContractPartiesForm: ContractStepParams;
      CommercialContractPriceForm: ContractStepParams;
      CommercialContractDetailsForm: ContractStepParams;
    }
  }
}

const stepRoute = { animation: 'none', about: ({ fields }: Partial<ContractStepParams>) => fields } as const;

export const rentalContractRoutes = {
  LeaseContract: {
    analyticsName: 'request_ejar',
    load: () => import('./entry/LeaseContracts').then((module) => module.LeaseContracts),
  },
  ResidentialContractPartiesForm: {
    requiresSignIn: true,
    ...stepRoute,
    load: () =>
      import('./residential/ResidentialContractPartiesForm').then(
        (module) => module.ResidentialContractPartiesForm,
      ),
  },
  ResidentialContractPriceForm: {
    requiresSignIn: true,
    ...stepRoute,
    load: () =>
      import('./residential/ResidentialContractPriceForm').then(
        (module) => module.ResidentialContractPriceForm,
      ),
  },
  ResidentialContractDetailsFirstForm: {
    requiresSignIn: true,
    ...stepRoute,
    load: () =>
      import('./residential/ResidentialContractDetailsFirstForm').then(
        (module) => module.ResidentialContractDetailsFirstForm,
      ),
  },
  ResidentialContractDetailsSecondForm: {
    requiresSignIn: true,
    ...stepRoute,
    load: () =>
      import('./residential/ResidentialContractDetailsSecondForm').then(
        (module) => module.ResidentialContractDetailsSecondForm,
      ),
  },
  CommercialContractPartiesForm: {
    requiresSignIn: true,
    ...stepRoute,
    load: () =>
      import('./commercial/CommercialContractPartiesForm').then(
        (module) => module.CommercialContractPartiesForm,
      ),
  },
  CommercialContractPriceForm: {
    requiresSignIn: true,
    ...stepRoute,
    load: () =>
      import('./commercial/CommercialContractPriceForm').then((module) => module.CommercialContractPriceForm),
  },
  CommercialContractDetailsForm: {
    requiresSignIn: true,
    ...stepRoute,
    load: () =>
      import('./commercial/CommercialContractDetailsForm').then(
        (module) => module.CommercialContractDetailsForm,
      ),
  },
} satisfies Partial<RouteDefinitions>;
