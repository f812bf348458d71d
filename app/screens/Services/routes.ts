import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ServicesScreen: undefined;
    }
  }
}

export const servicesRoutes = {
  ServicesScreen: {
    trackedAs: 'services',
    load: () => import('./ServicesScreen').then((module) => module.ServicesScreen),
  },
} satisfies Partial<Routes>;
