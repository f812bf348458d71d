import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AddingListingFirstScreen: undefined;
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
} satisfies Partial<Routes>;
