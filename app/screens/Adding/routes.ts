import type { MapRegion } from '@/app/core/config';
import type { Modals, Routes } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import type { Step } from './useDraft';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AddingListingFirstScreen: undefined;
      AdFeesAgreementScreen: undefined;
      AddRegaListingScreen: undefined;
      EditListingScreen: { listing: ShownListing };
      EntryFirstScreen: Step | undefined;
      EntrySecondScreen: Step | undefined;
      /** The draft, its photos and video by the names of the stored files. */
      ListingPreviewScreen: Step & { listing: Readonly<Record<string, unknown>> };
      SelectLocationScreen:
        | (Step & {
            /** Where a photo of the listing was taken. */
            lat?: number | string;
            lng?: number | string;
            region?: MapRegion;
          })
        | undefined;
      UploadFromCameraScreen: Step | undefined;
      UploadImagesScreen: Step | undefined;
      VirtualTourLinkScreen: Step | undefined;
      SelectCategoryScreen: Step & { isFirstPage?: boolean };
    }
  }
  interface ModalParamList {
    adding: undefined;
  }
}

export const addingRoutes = {
  AddingListingFirstScreen: {
    load: () => import('./AddingListingFirstScreen').then((module) => module.AddingListingFirstScreen),
  },
  AdFeesAgreementScreen: {
    forMembers: true,
    trackedAs: 'listing_fee',
    load: () => import('./fees/AdFeesAgreementScreen').then((module) => module.AdFeesAgreementScreen),
  },
  AddRegaListingScreen: {
    forMembers: true,
    load: () => import('./AddRegaListingScreen').then((module) => module.AddRegaListingScreen),
  },
  SelectCategoryScreen: {
    about: ({ flow = 'request' }) => flow,
    opensAnew: true,
    load: () => import('./category/SelectCategoryScreen').then((module) => module.SelectCategoryScreen),
  },
  SelectLocationScreen: {
    forMembers: true,
    load: () => import('./location/SelectLocationScreen').then((module) => module.SelectLocationScreen),
  },
  UploadImagesScreen: {
    forMembers: true,
    load: () => import('./media/UploadImagesScreen').then((module) => module.UploadImagesScreen),
  },
  UploadFromCameraScreen: {
    forMembers: true,
    load: () => import('./camera/UploadFromCameraScreen').then((module) => module.UploadFromCameraScreen),
  },
  VirtualTourLinkScreen: {
    forMembers: true,
    animation: 'none',
    load: () => import('./media/VirtualTourLinkScreen').then((module) => module.VirtualTourLinkScreen),
  },
  EntryFirstScreen: {
    forMembers: true,
    load: () => import('./fields/EntryFirstScreen').then((module) => module.EntryFirstScreen),
  },
  EntrySecondScreen: {
    forMembers: true,
    load: () => import('./fields/EntrySecondScreen').then((module) => module.EntrySecondScreen),
  },
  EditListingScreen: {
    forMembers: true,
    trackedAs: 'listing_data',
    about: ({ listing }) => listing?.id,
    opensAnew: true,
    load: () => import('./edit/EditListingScreen').then((module) => module.EditListingScreen),
  },
  ListingPreviewScreen: {
    forMembers: true,
    about: ({ listing }) => listing,
    load: () => import('./preview/ListingPreviewScreen').then((module) => module.ListingPreviewScreen),
  },
} satisfies Partial<Routes>;

export const addingModals = {
  adding: {
    title: 'adding_modal_title',
    hideBackButton: true,
    contentHeight: true,
    load: () => import('./AddingModal').then((module) => module.AddingModal),
  },
} satisfies Partial<Modals>;
