import type { Routes } from '@/app/core/navigation';
import type { House } from './operations';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      BuildingCostScreen: undefined;
      BuildingCostDetailsScreen: House;
    }
  }
}

export const buildingCostRoutes = {
  BuildingCostScreen: {
    load: () => import('./BuildingCostScreen').then((module) => module.BuildingCostScreen),
  },
  BuildingCostDetailsScreen: {
    about: ({ land_area, floors_type }) => land_area && floors_type,
    load: () => import('./BuildingCostDetailsScreen').then((module) => module.BuildingCostDetailsScreen),
  },
} satisfies Partial<Routes>;
