import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ListingListScreen: undefined;
      MyFavoritesScreen: undefined;
      FeaturedListingsScreen: undefined;
    }
  }
}

export const browseRoutes = {
  ListingListScreen: { load: () => import('./ListingListScreen').then((module) => module.ListingListScreen) },
  MyFavoritesScreen: { load: () => import('./MyFavoritesScreen').then((module) => module.MyFavoritesScreen) },
  FeaturedListingsScreen: {
    load: () => import('./FeaturedListingsScreen').then((module) => module.FeaturedListingsScreen),
  },
} satisfies Partial<Routes>;
