import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MapScreen: undefined;
    }
  }
}

export const mapRoutes = {
  MapScreen: { load: () => import('./MapScreen').then((module) => module.MapScreen) },
} satisfies Partial<Routes>;
