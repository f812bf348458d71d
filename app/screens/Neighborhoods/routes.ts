import type { Routes } from '@/app/core/navigation';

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
    trackedAs: 'my_neighborhood_list',
    load: () => import('./NeighborhoodScreen').then((module) => module.NeighborhoodScreen),
  },
  AddFavouriteDistrictScreen: {
    trackedAs: 'my_neighborhood_data',
    load: () => import('./AddFavouriteDistrictScreen').then((module) => module.AddFavouriteDistrictScreen),
  },
} satisfies Partial<Routes>;
