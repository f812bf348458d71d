import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      UserListingScreen: undefined;
    }
  }
}

export const myListingsRoutes = {
  UserListingScreen: {
    forMembers: true,
    trackedAs: 'my_listing_list',
    load: () => import('./UserListingScreen').then((module) => module.UserListingScreen),
  },
} satisfies Partial<Routes>;
