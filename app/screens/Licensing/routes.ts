import type { Routes } from '@/app/core/navigation';
import type { ListingFields } from '@/app/domain';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AddRegaIDScreen: undefined;
      RegaListingDetails: undefined;
      AddRegaPriceScreen: undefined;
      RegaLicensePrices: undefined;
      RegaDeedsIDScreen: undefined;
      ReplicateRegaIDScreen: { listing: ListingFields };
      ReplicateRegaDetailScreen: { licenseNumber: string; advertiserId: string; listing: ListingFields };
      LicensingRequestsScreen: { listingId?: number } | undefined;
    }
  }
}

export const licensingRoutes = {
  AddRegaIDScreen: {
    forMembers: true,
    load: () => import('./listing/AddRegaIDScreen').then((module) => module.AddRegaIDScreen),
  },
  RegaListingDetails: {
    forMembers: true,
    trackedAs: 'rega_listing_data',
    load: () => import('./listing/RegaListingDetails').then((module) => module.RegaListingDetails),
  },
  AddRegaPriceScreen: {
    forMembers: true,
    load: () => import('./listing/AddRegaPriceScreen').then((module) => module.AddRegaPriceScreen),
  },
  RegaLicensePrices: {
    load: () => import('./service/RegaLicensePrices').then((module) => module.RegaLicensePrices),
  },
  RegaDeedsIDScreen: {
    // The land registry answers nobody who is not signed in.
    forMembers: true,
    animation: 'none',
    load: () => import('./service/RegaDeedsIDScreen').then((module) => module.RegaDeedsIDScreen),
  },
  ReplicateRegaIDScreen: {
    forMembers: true,
    about: ({ listing }) => listing?.id,
    opensAnew: true,
    load: () => import('./listing/ReplicateRegaIDScreen').then((module) => module.ReplicateRegaIDScreen),
  },
  ReplicateRegaDetailScreen: {
    forMembers: true,
    about: ({ listing, licenseNumber }) => listing && licenseNumber && `${listing.id}/${licenseNumber}`,
    opensAnew: true,
    load: () =>
      import('./listing/ReplicateRegaDetailScreen').then((module) => module.ReplicateRegaDetailScreen),
  },
  LicensingRequestsScreen: {
    forMembers: true,
    load: () => import('./requests/LicensingRequestsScreen').then((module) => module.LicensingRequestsScreen),
  },
} satisfies Partial<Routes>;
