import type { RouteDefinitions } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      PrivateListingListScreen: undefined;
      PrivateListingTermsScreen: undefined;
      AddPrivateListingFormScreen: undefined;
    }
  }
}

export const privateListingRoutes = {
  PrivateListingListScreen: {
    load: () => import('./PrivateListingListScreen').then((module) => module.PrivateListingListScreen),
  },
  PrivateListingTermsScreen: {
    requiresSignIn: true,
    load: () => import('./PrivateListingTermsScreen').then((module) => module.PrivateListingTermsScreen),
  },
  AddPrivateListingFormScreen: {
    requiresSignIn: true,
    load: () => import('./AddPrivateListingFormScreen').then((module) => module.AddPrivateListingFormScreen),
  },
} satisfies Partial<RouteDefinitions>;
