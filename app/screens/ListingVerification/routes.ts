import type { ListingFullDetails } from '@/app/api/listing';
import type { ModalDefinitions, RouteDefinitions } from '@/app/core/navigation';
import type { ListingFields } from '@/app/domain';

interface ListingParams {
  listing: ListingFields;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ListingVerificationScreen: ListingParams;
      ListingDirectVerificationScreen: ListingParams;
      ListingVerifyByOwnerScreen: ListingParams;
      VerifyUniqueListingScreen: ListingParams;
      VerifyOwnerIdentityScreen: ListingParams;
      /** `listing` is the listing to report. */
      SelectMyUniqueListingScreen: ListingParams;
      /** `listing` is the user's own unique listing. */
      ReportUniqueListingScreen: ListingParams;
    }
  }
  interface ModalParamList {
    'listing-verification-info': ListingParams & { listingDetails?: ListingFullDetails | null };
  }
}

// Options for the verification forms. Each listing opens its own screen.
const perListing = {
  about: ({ listing }: Partial<ListingParams>) => listing?.id,
  opensScreenPerId: true,
} as const;

export const listingVerificationRoutes = {
  ListingVerificationScreen: {
    ...perListing,
    load: () => import('./ListingVerificationScreen').then((module) => module.ListingVerificationScreen),
  },
  ListingDirectVerificationScreen: {
    // Never empty, so that the screen opens even without a `listing`. The screen then shows an error.
    about: ({ listing }) => listing?.id ?? true,
    opensScreenPerId: true,
    load: () =>
      import('./ListingDirectVerificationScreen').then((module) => module.ListingDirectVerificationScreen),
  },
  ListingVerifyByOwnerScreen: {
    requiresSignIn: true,
    ...perListing,
    load: () => import('./ListingVerifyByOwnerScreen').then((module) => module.ListingVerifyByOwnerScreen),
  },
  VerifyUniqueListingScreen: {
    requiresSignIn: true,
    analyticsName: 'unique_listing',
    ...perListing,
    load: () =>
      import('./unique/VerifyUniqueListingScreen').then((module) => module.VerifyUniqueListingScreen),
  },
  VerifyOwnerIdentityScreen: {
    requiresSignIn: true,
    ...perListing,
    load: () =>
      import('./unique/VerifyOwnerIdentityScreen').then((module) => module.VerifyOwnerIdentityScreen),
  },
  SelectMyUniqueListingScreen: {
    requiresSignIn: true,
    ...perListing,
    load: () =>
      import('./unique/SelectMyUniqueListingScreen').then((module) => module.SelectMyUniqueListingScreen),
  },
  ReportUniqueListingScreen: {
    requiresSignIn: true,
    ...perListing,
    load: () =>
      import('./unique/ReportUniqueListingScreen').then((module) => module.ReportUniqueListingScreen),
  },
} satisfies Partial<RouteDefinitions>;

export const listingVerificationModals = {
  'listing-verification-info': {
    title: 'unique_listing',
    load: () =>
      import('./ListingVerificationInfoModal').then((module) => module.ListingVerificationInfoModal),
  },
} satisfies Partial<ModalDefinitions>;
