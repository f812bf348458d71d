import type { RouteDefinitions } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      LandAreaCalculatorScreen: undefined;
      LandSearchScreen: { planNumber?: number | string; parcelNumber?: number | string } | undefined;
    }
  }
}

export const landRoutes = {
  LandAreaCalculatorScreen: {
    analyticsName: 'land_calculator',
    load: () => import('./area/LandAreaCalculatorScreen').then((module) => module.LandAreaCalculatorScreen),
  },
  LandSearchScreen: {
    load: () => import('./search/LandSearchScreen').then((module) => module.LandSearchScreen),
  },
} satisfies Partial<RouteDefinitions>;
