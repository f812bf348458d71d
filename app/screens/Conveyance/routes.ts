import type { Routes } from '@/app/core/navigation';
import type { TitlingInfo } from './readInfo';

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
    forMembers: true,
    animation: 'none',
    about: ({ info }) => info,
    load: () =>
      import('./RequestListingTitlingFormScreen').then((module) => module.RequestListingTitlingFormScreen),
  },
} satisfies Partial<Routes>;
