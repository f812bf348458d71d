import type { RouteName, Routes } from '@/app/core/navigation';
import type { ShownListing } from '@/app/screens/Listing';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      OwnerListingScreen: {
        /** One of the two is needed: the number alone, or what is known already. */
        listingId?: number;
        listing?: ShownListing;
        /** The list to step through. */
        listings?: ShownListing[];
        backTo?: RouteName;
      };
    }
  }
}

export const ownerListingRoutes = {
  OwnerListingScreen: {
    trackedAs: 'listing_details',
    animation: 'none',
    about: ({ listingId, listing }) => listingId ?? listing,
    load: () => import('./OwnerListingScreen').then((module) => module.OwnerListingScreen),
  },
} satisfies Partial<Routes>;
