import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      LandSearchScreen: { planNumber?: number | string; parcelNumber?: number | string } | undefined;
    }
  }
}

export const landRoutes = {
  LandSearchScreen: {
    load: () => import('./search/LandSearchScreen').then((module) => module.LandSearchScreen),
  },
} satisfies Partial<Routes>;
