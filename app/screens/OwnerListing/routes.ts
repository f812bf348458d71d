import type { ModalDefinitions, RouteDefinitions, RouteName } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      OwnerListingScreen: {
        /** Either `listingId` or `listing` is required. */
        listingId?: number;
        listing?: ShownListing;
        /** The list that the next and previous buttons go through. */
        listings?: ShownListing[];
        backTo?: RouteName;
      };
      RedirectToWebScreen: undefined;
      MoreFeaturesInputScreen: { categoryId: number; listingId: number };
    }
  }
  interface ModalParamList {
    'boost-listing': { listingId: number; category: number };
    'report-annoying-calls': { listing: ShownListing };
    'group-housing': { listing: ShownListing };
    'add-owner-notes': { listing: ShownListing };
  }
}

export const ownerListingRoutes = {
  OwnerListingScreen: {
    requiresSignIn: true,
    analyticsName: 'listing_details',
    animation: 'none',
    about: ({ listingId, listing }) => listingId ?? listing,
    load: () => import('./OwnerListingScreen').then((module) => module.OwnerListingScreen),
  },
  MoreFeaturesInputScreen: {
    requiresSignIn: true,
    analyticsName: 'listing_extended_data',
    about: ({ listingId }) => listingId,
    opensScreenPerId: true,
    load: () => import('./features/MoreFeaturesInputScreen').then((module) => module.MoreFeaturesInputScreen),
  },
  RedirectToWebScreen: {
    requiresSignIn: true,
    load: () => import('./RedirectToWebScreen').then((module) => module.RedirectToWebScreen),
  },
} satisfies Partial<RouteDefinitions>;

export const ownerListingModals = {
  'boost-listing': {
    title: 'promote_ad',
    load: () => import('./boost/BoostListingModal').then((module) => module.BoostListingModal),
  },
  'report-annoying-calls': {
    analyticsName: 'report_call',
    title: 'report_annoying_call',
    load: () => import('./reports/ReportAnnoyingCallModal').then((module) => module.ReportAnnoyingCallModal),
  },
  'group-housing': {
    title: 'add_gh_screen_title',
    load: () =>
      import('./reports/GroupHousingLicenseModal').then((module) => module.GroupHousingLicenseModal),
  },
  'add-owner-notes': {
    analyticsName: 'owner_note',
    title: 'owner_notes',
    load: () => import('./notes/OwnerNotesModal').then((module) => module.OwnerNotesModal),
  },
} satisfies Partial<ModalDefinitions>;
