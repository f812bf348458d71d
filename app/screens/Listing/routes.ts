import type { ModalDefinitions, RouteDefinitions, RouteName } from '@/app/core/navigation';
import type { LocationInput, ShownListing } from '@/app/domain';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ListingScreen: {
        /** Either `listingId` or `listing` is required. */
        listingId?: number;
        listing?: ShownListing;
        /** The list that the next and previous buttons go through. */
        listings?: ShownListing[];
        backTo?: RouteName;
        referralCode?: string;
      };
      GalleryScreen: { listing: ShownListing; showVideoOnOpen?: boolean };
      NearbyServicesScreen: {
        location: LocationInput;
        listing?: ShownListing;
        /** The property request whose location is shown, if any. */
        request?: { user_search_id: number };
      };
      ListingBiddingOfferScreen: { listing: ShownListing };
      ListingBiddingOffersListScreen: { listing: ShownListing };
      BiddingOfferOtpScreen: { listing: ShownListing; newOfferAmount: string };
    }
  }
  interface ModalParamList {
    share: { listing: ShownListing; isOwner?: boolean };
    'share-barcode': { listing: ShownListing };
    'report-listing': { listing: ShownListing };
  }
}

export const listingRoutes = {
  ListingScreen: {
    analyticsName: 'listing_details',
    animation: 'none',
    about: ({ listingId, listing }) => listingId ?? listing,
    load: () => import('./ListingScreen').then((module) => module.ListingScreen),
  },
  GalleryScreen: {
    analyticsName: 'listing_media',
    about: ({ listing }) => listing,
    load: () => import('./media/GalleryScreen').then((module) => module.GalleryScreen),
  },
  NearbyServicesScreen: {
    // Never empty, so that the screen opens even without a `location`. The screen then goes back by itself.
    about: ({ location, listing }) => `${listing?.id} at ${location?.lat},${location?.lng}`,
    // Opens a second screen for another listing, because an open map can't change its location.
    opensScreenPerId: true,
    load: () => import('./location/NearbyServicesScreen').then((module) => module.NearbyServicesScreen),
  },
  ListingBiddingOfferScreen: {
    requiresSignIn: true,
    analyticsName: 'bidding_offer_data',
    about: ({ listing }) => listing?.id,
    opensScreenPerId: true,
    load: () =>
      import('./bidding/ListingBiddingOfferScreen').then((module) => module.ListingBiddingOfferScreen),
  },
  ListingBiddingOffersListScreen: {
    requiresSignIn: true,
    analyticsName: 'bidding_offer_list',
    about: ({ listing }) => listing,
    load: () =>
      import('./bidding/ListingBiddingOffersListScreen').then(
        (module) => module.ListingBiddingOffersListScreen,
      ),
  },
  BiddingOfferOtpScreen: {
    requiresSignIn: true,
    about: ({ listing, newOfferAmount }) => newOfferAmount && listing?.id,
    opensScreenPerId: true,
    load: () => import('./bidding/BiddingOfferOtpScreen').then((module) => module.BiddingOfferOtpScreen),
  },
} satisfies Partial<RouteDefinitions>;

export const listingModals = {
  share: {
    analyticsName: 'listing_share',
    title: 'share',
    contentHeight: true,
    load: () => import('./modals/ShareModal').then((module) => module.ShareModal),
  },
  'share-barcode': {
    title: 'barcode',
    load: () => import('./modals/BarCodeModal').then((module) => module.BarCodeModal),
  },
  'report-listing': {
    analyticsName: 'report_listing',
    title: 'report_ad',
    load: () => import('./modals/ReportListingModal').then((module) => module.ReportListingModal),
  },
} satisfies Partial<ModalDefinitions>;
