import type { RouteName, Routes } from '@/app/core/navigation';
import type { ShownListing } from './types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ListingScreen: {
        /** One of the two is needed: the number alone, or what is known already. */
        listingId?: number;
        listing?: ShownListing;
        /** The list to step through. */
        listings?: ShownListing[];
        backTo?: RouteName;
        referralCode?: string;
      };
      GalleryScreen: { listing: ShownListing; showVideoOnOpen?: boolean };
    }
  }
}

export const listingRoutes = {
  ListingScreen: { load: () => import('./ListingScreen').then((module) => module.ListingScreen) },
  GalleryScreen: { load: () => import('./media/GalleryScreen').then((module) => module.GalleryScreen) },
} satisfies Partial<Routes>;
