import type { Modals, Routes } from '@/app/core/navigation';

interface AboutListing {
  listing: { id: number };
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** With a listing, an agreement that exists already can be added to it. */
      ContractDocumentationScreen: AboutListing | undefined;
      /** The agreement to go on with, or a new one. */
      NewContractDocumentationScreen: { id: number } | undefined;
      AllContractsDocumentationsScreen: undefined;
    }
  }
  interface ModalParamList {
    'add-existing-contract': AboutListing;
  }
}

export const marketingAgreementRoutes = {
  ContractDocumentationScreen: {
    trackedAs: 'agent_agreement_data',
    load: () =>
      import('./hub/ContractDocumentationScreen').then((module) => module.ContractDocumentationScreen),
  },
  NewContractDocumentationScreen: {
    animation: 'none',
    load: () =>
      import('./flow/NewContractDocumentationScreen').then((module) => module.NewContractDocumentationScreen),
  },
  AllContractsDocumentationsScreen: {
    trackedAs: 'agent_agreement_list',
    load: () =>
      import('./list/AllContractsDocumentationsScreen').then(
        (module) => module.AllContractsDocumentationsScreen,
      ),
  },
} satisfies Partial<Routes>;

export const marketingAgreementModals = {
  'add-existing-contract': {
    title: 'create_new_marketing_agreement',
    load: () => import('./hub/AddExistingContractModal').then((module) => module.AddExistingContractModal),
  },
} satisfies Partial<Modals>;
