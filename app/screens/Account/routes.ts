import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AccountScreen: undefined;
      UpdateProfileScreen: { register?: boolean } | undefined;
    }
  }
}

export const accountRoutes = {
  AccountScreen: { load: () => import('./AccountScreen').then((module) => module.AccountScreen) },
  UpdateProfileScreen: {
    load: () => import('./UpdateProfileScreen').then((module) => module.UpdateProfileScreen),
  },
} satisfies Partial<Routes>;
