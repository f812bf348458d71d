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
  ListingListScreen: {
    trackedAs: 'home_list',
    load: () => import('./ListingListScreen').then((module) => module.ListingListScreen),
  },
  MyFavoritesScreen: {
    trackedAs: 'fav_list',
    load: () => import('./MyFavoritesScreen').then((module) => module.MyFavoritesScreen),
  },
  FeaturedListingsScreen: {
    trackedAs: 'today_listing_list',
    load: () => import('./FeaturedListingsScreen').then((module) => module.FeaturedListingsScreen),
  },
} satisfies Partial<Routes>;
