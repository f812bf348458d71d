import type { RouteDefinitions } from '@/app/core/navigation';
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
    requiresSignIn: true,
    load: () => import('./listing/AddRegaIDScreen').then((module) => module.AddRegaIDScreen),
  },
  RegaListingDetails: {
    requiresSignIn: true,
    analyticsName: 'rega_listing_data',
    load: () => import('./listing/RegaListingDetails').then((module) => module.RegaListingDetails),
  },
  AddRegaPriceScreen: {
    requiresSignIn: true,
    load: () => import('./listing/AddRegaPriceScreen').then((module) => module.AddRegaPriceScreen),
  },
  RegaLicensePrices: {
    load: () => import('./service/RegaLicensePrices').then((module) => module.RegaLicensePrices),
  },
  RegaDeedsIDScreen: {
    // Requires sign-in, because the land registry rejects requests from signed-out users.
    requiresSignIn: true,
    animation: 'none',
    load: () => import('./service/RegaDeedsIDScreen').then((module) => module.RegaDeedsIDScreen),
  },
  ReplicateRegaIDScreen: {
    requiresSignIn: true,
    about: ({ listing }) => listing?.id,
    opensScreenPerId: true,
    load: () => import('./listing/ReplicateRegaIDScreen').then((module) => module.ReplicateRegaIDScreen),
  },
  ReplicateRegaDetailScreen: {
    requiresSignIn: true,
    about: ({ listing, licenseNumber }) => listing && licenseNumber && `${listing.id}/${licenseNumber}`,
    opensScreenPerId: true,
    load: () =>
      import('./listing/ReplicateRegaDetailScreen').then((module) => module.ReplicateRegaDetailScreen),
  },
  LicensingRequestsScreen: {
    requiresSignIn: true,
    load: () => import('./requests/LicensingRequestsScreen').then((module) => module.LicensingRequestsScreen),
  },
} satisfies Partial<RouteDefinitions>;
