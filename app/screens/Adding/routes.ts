import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AddingListingFirstScreen: undefined;
      EntryFirstScreen: undefined;
      EntrySecondScreen: undefined;
      SelectCategoryScreen: { isFirstPage?: boolean; isDailyRent?: boolean } | undefined;
    }
  }
}

export const addingRoutes = {
  AddingListingFirstScreen: {
    load: () => import('./AddingListingFirstScreen').then((module) => module.AddingListingFirstScreen),
  },
  SelectCategoryScreen: {
    load: () => import('./category/SelectCategoryScreen').then((module) => module.SelectCategoryScreen),
  },
  EntryFirstScreen: {
    load: () => import('./fields/EntryFirstScreen').then((module) => module.EntryFirstScreen),
  },
  EntrySecondScreen: {
    load: () => import('./fields/EntrySecondScreen').then((module) => module.EntrySecondScreen),
  },
} satisfies Partial<Routes>;
