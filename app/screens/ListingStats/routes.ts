import type { ListingFullDetails } from '@/app/api/listing';
import type { RouteDefinitions } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ListingStatsScreen: { listing: ShownListing; listingDetails: Pick<ListingFullDetails, 'stats'> };
      ListingFullStatsScreen: { listing: ShownListing };
    }
  }
}

export const listingStatsRoutes = {
  ListingStatsScreen: {
    requiresSignIn: true,
    about: ({ listing }) => listing,
    load: () => import('./ListingStatsScreen').then((module) => module.ListingStatsScreen),
  },
  ListingFullStatsScreen: {
    requiresSignIn: true,
    analyticsName: 'listing_full_stat',
    about: ({ listing }) => listing,
    load: () => import('./ListingFullStatsScreen').then((module) => module.ListingFullStatsScreen),
  },
} satisfies Partial<RouteDefinitions>;
