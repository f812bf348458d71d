import type { RouteDefinitions } from '@/app/core/navigation';
import type { HouseSpecs } from './operations';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      BuildingCostScreen: undefined;
      BuildingCostDetailsScreen: HouseSpecs;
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
} satisfies Partial<RouteDefinitions>;
