import type { RouteDefinitions } from '@/app/core/navigation';
import type { TitlingInfo } from './parseTitlingServiceInfo';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ListingTitlingScreen: undefined;
      RequestListingTitlingFormScreen: { info: TitlingInfo };
    }
  }
}

export const conveyanceRoutes = {
  ListingTitlingScreen: {
    load: () => import('./ListingTitlingScreen').then((module) => module.ListingTitlingScreen),
  },
  RequestListingTitlingFormScreen: {
    requiresSignIn: true,
    animation: 'none',
    about: ({ info }) => info,
    load: () =>
      import('./RequestListingTitlingFormScreen').then((module) => module.RequestListingTitlingFormScreen),
  },
} satisfies Partial<RouteDefinitions>;
