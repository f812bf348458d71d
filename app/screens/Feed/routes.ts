import type { RouteDefinitions } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      UserFeedScreen: undefined;
    }
  }
}

export const feedRoutes = {
  UserFeedScreen: { load: () => import('./UserFeedScreen').then((module) => module.UserFeedScreen) },
} satisfies Partial<RouteDefinitions>;
