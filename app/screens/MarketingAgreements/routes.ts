import type { ModalDefinitions, RouteDefinitions } from '@/app/core/navigation';

interface ListingParams {
  listing: { id: number };
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** With a `listing`, the user can add an existing agreement to this listing. */
      ContractDocumentationScreen: ListingParams | undefined;
      /** `id` is an unfinished agreement to continue. Without params, the screen creates a new agreement. */
      NewContractDocumentationScreen: { id: number } | undefined;
      AllContractsDocumentationsScreen: undefined;
    }
  }
  interface ModalParamList {
    'add-existing-contract': ListingParams;
  }
}

export const marketingAgreementRoutes = {
  ContractDocumentationScreen: {
    analyticsName: 'agent_agreement_data',
    load: () =>
      import('./hub/ContractDocumentationScreen').then((module) => module.ContractDocumentationScreen),
  },
  NewContractDocumentationScreen: {
    animation: 'none',
    load: () =>
      import('./flow/NewContractDocumentationScreen').then((module) => module.NewContractDocumentationScreen),
  },
  AllContractsDocumentationsScreen: {
    analyticsName: 'agent_agreement_list',
    load: () =>
      import('./list/AllContractsDocumentationsScreen').then(
        (module) => module.AllContractsDocumentationsScreen,
      ),
  },
} satisfies Partial<RouteDefinitions>;

export const marketingAgreementModals = {
  'add-existing-contract': {
    title: 'create_new_marketing_agreement',
    load: () => import('./hub/AddExistingContractModal').then((module) => module.AddExistingContractModal),
  },
} satisfies Partial<ModalDefinitions>;
