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
    forMembers: true,
    trackedAs: 'my_neighborhood_list',
    load: () => import('./NeighborhoodScreen').then((module) => module.NeighborhoodScreen),
  },
  AddFavouriteDistrictScreen: {
    forMembers: true,
    trackedAs: 'my_neighborhood_data',
    load: () => import('./AddFavouriteDistrictScreen').then((module) => module.AddFavouriteDistrictScreen),
  },
} satisfies Partial<Routes>;
