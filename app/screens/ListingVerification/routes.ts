import type { ListingFullDetails } from '@/app/api/listing';
import type { Modals, Routes } from '@/app/core/navigation';
import type { ListingFields } from '@/app/domain';

interface Subject {
  listing: ListingFields;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ListingVerificationScreen: Subject;
      ListingDirectVerificationScreen: Subject;
      ListingVerifyByOwnerScreen: Subject;
      VerifyUniqueListingScreen: Subject;
      VerifyOwnerIdentityScreen: Subject;
      /** The listing is the one to report. */
      SelectMyUniqueListingScreen: Subject;
      /** The listing is the user's unique one. */
      ReportUniqueListingScreen: Subject;
    }
  }
  interface ModalParamList {
    'listing-verification-info': Subject & { listingDetails?: ListingFullDetails | null };
  }
}

// Each form of this room is about one listing.
const subject = { about: ({ listing }: Partial<Subject>) => listing?.id, opensAnew: true } as const;

export const listingVerificationRoutes = {
  ListingVerificationScreen: {
    ...subject,
    load: () => import('./ListingVerificationScreen').then((module) => module.ListingVerificationScreen),
  },
  ListingDirectVerificationScreen: {
    // When no listing is given, the page says so by itself.
    about: ({ listing }) => listing?.id ?? true,
    opensAnew: true,
    load: () =>
      import('./ListingDirectVerificationScreen').then((module) => module.ListingDirectVerificationScreen),
  },
  ListingVerifyByOwnerScreen: {
    forMembers: true,
    ...subject,
    load: () => import('./ListingVerifyByOwnerScreen').then((module) => module.ListingVerifyByOwnerScreen),
  },
  VerifyUniqueListingScreen: {
    forMembers: true,
    trackedAs: 'unique_listing',
    ...subject,
    load: () =>
      import('./unique/VerifyUniqueListingScreen').then((module) => module.VerifyUniqueListingScreen),
  },
  VerifyOwnerIdentityScreen: {
    forMembers: true,
    ...subject,
    load: () =>
      import('./unique/VerifyOwnerIdentityScreen').then((module) => module.VerifyOwnerIdentityScreen),
  },
  SelectMyUniqueListingScreen: {
    forMembers: true,
    ...subject,
    load: () =>
      import('./unique/SelectMyUniqueListingScreen').then((module) => module.SelectMyUniqueListingScreen),
  },
  ReportUniqueListingScreen: {
    forMembers: true,
    ...subject,
    load: () =>
      import('./unique/ReportUniqueListingScreen').then((module) => module.ReportUniqueListingScreen),
  },
} satisfies Partial<Routes>;

export const listingVerificationModals = {
  'listing-verification-info': {
    title: 'unique_listing',
    load: () =>
      import('./ListingVerificationInfoModal').then((module) => module.ListingVerificationInfoModal),
  },
} satisfies Partial<Modals>;
