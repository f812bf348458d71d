import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ListingListScreen: undefined;
    }
  }
}

export const listingsRoutes = {
  ListingListScreen: { load: () => import('./ListingListScreen').then((module) => module.ListingListScreen) },
} satisfies Partial<Routes>;
