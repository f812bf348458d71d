import type { Routes } from '@/app/core/navigation';
import type { PublicUser } from '@/app/domain';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ProfileScreen: { user_id: number };
      ReviewsScreen: { user: PublicUser };
    }
  }
}

export const profileRoutes = {
  ProfileScreen: { load: () => import('./ProfileScreen').then((module) => module.ProfileScreen) },
  ReviewsScreen: { load: () => import('./ReviewsScreen').then((module) => module.ReviewsScreen) },
} satisfies Partial<Routes>;
