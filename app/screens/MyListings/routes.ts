import type { RouteDefinitions } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      UserListingScreen: undefined;
    }
  }
}

export const myListingsRoutes = {
  UserListingScreen: {
    requiresSignIn: true,
    analyticsName: 'my_listing_list',
    load: () => import('./UserListingScreen').then((module) => module.UserListingScreen),
  },
} satisfies Partial<RouteDefinitions>;
