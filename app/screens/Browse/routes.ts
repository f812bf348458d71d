import type { RouteDefinitions } from '@/app/core/navigation';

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
    analyticsName: 'home_list',
    load: () => import('./ListingListScreen').then((module) => module.ListingListScreen),
  },
  MyFavoritesScreen: {
    analyticsName: 'fav_list',
    load: () => import('./MyFavoritesScreen').then((module) => module.MyFavoritesScreen),
  },
  FeaturedListingsScreen: {
    analyticsName: 'today_listing_list',
    load: () => import('./FeaturedListingsScreen').then((module) => module.FeaturedListingsScreen),
  },
} satisfies Partial<RouteDefinitions>;
