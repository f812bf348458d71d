import type { Routes } from '@/app/core/navigation';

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
    forMembers: true,
    load: () => import('./PrivateListingTermsScreen').then((module) => module.PrivateListingTermsScreen),
  },
  AddPrivateListingFormScreen: {
    forMembers: true,
    load: () => import('./AddPrivateListingFormScreen').then((module) => module.AddPrivateListingFormScreen),
  },
} satisfies Partial<Routes>;
