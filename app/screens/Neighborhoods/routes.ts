import type { RouteDefinitions } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      NeighborhoodScreen: undefined;
      AddFavouriteDistrictScreen: undefined;
    }
  }
}

export const neighborhoodRoutes = {
  NeighborhoodScreen: {
    requiresSignIn: true,
    analyticsName: 'my_neighborhood_list',
    load: () => import('./NeighborhoodScreen').then((module) => module.NeighborhoodScreen),
  },
  AddFavouriteDistrictScreen: {
    requiresSignIn: true,
    analyticsName: 'my_neighborhood_data',
    load: () => import('./AddFavouriteDistrictScreen').then((module) => module.AddFavouriteDistrictScreen),
  },
} satisfies Partial<RouteDefinitions>;
