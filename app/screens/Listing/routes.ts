import type { Modals, RouteName, Routes } from '@/app/core/navigation';
import type { LocationInput, ShownListing } from '@/app/domain';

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
  interface ModalParamList {
    share: { listing: ShownListing; isOwner?: boolean };
    'share-barcode': { listing: ShownListing };
    'report-listing': { listing: ShownListing };
  }
}

export const listingRoutes = {
  ListingScreen: {
    trackedAs: 'listing_details',
    animation: 'none',
    about: ({ listingId, listing }) => listingId ?? listing,
    load: () => import('./ListingScreen').then((module) => module.ListingScreen),
  },
  GalleryScreen: {
    trackedAs: 'listing_media',
    about: ({ listing }) => listing,
    load: () => import('./media/GalleryScreen').then((module) => module.GalleryScreen),
  },
  NearbyServicesScreen: {
    // When no place is given, the page goes back by itself.
    about: ({ location, listing }) => `${listing?.id} at ${location?.lat},${location?.lng}`,
    // Its map stays at the first place, and the marker on it takes no other's number.
    opensAnew: true,
    load: () => import('./location/NearbyServicesScreen').then((module) => module.NearbyServicesScreen),
  },
  ListingBiddingOfferScreen: {
    forMembers: true,
    trackedAs: 'bidding_offer_data',
    about: ({ listing }) => listing?.id,
    opensAnew: true,
    load: () =>
      import('./bidding/ListingBiddingOfferScreen').then((module) => module.ListingBiddingOfferScreen),
  },
  ListingBiddingOffersListScreen: {
    forMembers: true,
    trackedAs: 'bidding_offer_list',
    about: ({ listing }) => listing,
    load: () =>
      import('./bidding/ListingBiddingOffersListScreen').then(
        (module) => module.ListingBiddingOffersListScreen,
      ),
  },
  BiddingOfferOtpScreen: {
    forMembers: true,
    about: ({ listing, newOfferAmount }) => newOfferAmount && listing?.id,
    opensAnew: true,
    load: () => import('./bidding/BiddingOfferOtpScreen').then((module) => module.BiddingOfferOtpScreen),
  },
} satisfies Partial<Routes>;

export const listingModals = {
  share: {
    trackedAs: 'listing_share',
    title: 'share',
    contentHeight: true,
    load: () => import('./modals/ShareModal').then((module) => module.ShareModal),
  },
  'share-barcode': {
    title: 'barcode',
    load: () => import('./modals/BarCodeModal').then((module) => module.BarCodeModal),
  },
  'report-listing': {
    trackedAs: 'report_listing',
    title: 'report_ad',
    load: () => import('./modals/ReportListingModal').then((module) => module.ReportListingModal),
  },
} satisfies Partial<Modals>;
