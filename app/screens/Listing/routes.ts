import type { RouteName, Routes } from '@/app/core/navigation';
import type { LocationInput } from '@/app/domain';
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
      NearbyServicesScreen: {
        location: LocationInput;
        listing?: ShownListing;
        /** A property request, when the place is that of one. */
        request?: { user_search_id: number };
      };
      ListingBiddingOfferScreen: { listing: ShownListing };
      ListingBiddingOffersListScreen: { listing: ShownListing };
      BiddingOfferOtpScreen: { listing: ShownListing; newOfferAmount: string };
    }
  }
}

export const listingRoutes = {
  ListingScreen: { load: () => import('./ListingScreen').then((module) => module.ListingScreen) },
  GalleryScreen: { load: () => import('./media/GalleryScreen').then((module) => module.GalleryScreen) },
  NearbyServicesScreen: {
    load: () => import('./location/NearbyServicesScreen').then((module) => module.NearbyServicesScreen),
  },
  ListingBiddingOfferScreen: {
    load: () =>
      import('./bidding/ListingBiddingOfferScreen').then((module) => module.ListingBiddingOfferScreen),
  },
  ListingBiddingOffersListScreen: {
    load: () =>
      import('./bidding/ListingBiddingOffersListScreen').then(
        (module) => module.ListingBiddingOffersListScreen,
      ),
  },
  BiddingOfferOtpScreen: {
    load: () => import('./bidding/BiddingOfferOtpScreen').then((module) => module.BiddingOfferOtpScreen),
  },
} satisfies Partial<Routes>;
