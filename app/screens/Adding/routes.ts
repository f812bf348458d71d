import type { MapRegion } from '@/app/core/config';
import type { ModalDefinitions, RouteDefinitions } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import type { FlowParams } from './useListingDraft';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AddingListingFirstScreen: undefined;
      AdFeesAgreementScreen: undefined;
      AddRegaListingScreen: undefined;
      EditListingScreen: { listing: ShownListing };
      EntryFirstScreen: FlowParams | undefined;
      EntrySecondScreen: FlowParams | undefined;
      /** The values of the draft, with the file names of its uploaded photos and video. */
      ListingPreviewScreen: FlowParams & { listing: Readonly<Record<string, unknown>> };
      SelectLocationScreen:
        | (FlowParams & {
            /** The place where a photo of the listing was taken. */
            lat?: number | string;
            lng?: number | string;
            region?: MapRegion;
          })
        | undefined;
      UploadFromCameraScreen: FlowParams | undefined;
      UploadImagesScreen: FlowParams | undefined;
      VirtualTourLinkScreen: FlowParams | undefined;
      SelectCategoryScreen: FlowParams & { isFirstPage?: boolean };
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
    requiresSignIn: true,
    analyticsName: 'listing_fee',
    load: () => import('./fees/AdFeesAgreementScreen').then((module) => module.AdFeesAgreementScreen),
  },
  AddRegaListingScreen: {
    requiresSignIn: true,
    load: () => import('./AddRegaListingScreen').then((module) => module.AddRegaListingScreen),
  },
  SelectCategoryScreen: {
    about: ({ flow = 'request' }) => flow,
    opensScreenPerId: true,
    load: () => import('./category/SelectCategoryScreen').then((module) => module.SelectCategoryScreen),
  },
  SelectLocationScreen: {
    requiresSignIn: true,
    load: () => import('./location/SelectLocationScreen').then((module) => module.SelectLocationScreen),
  },
  UploadImagesScreen: {
    requiresSignIn: true,
    load: () => import('./media/UploadImagesScreen').then((module) => module.UploadImagesScreen),
  },
  UploadFromCameraScreen: {
    requiresSignIn: true,
    load: () => import('./camera/UploadFromCameraScreen').then((module) => module.UploadFromCameraScreen),
  },
  VirtualTourLinkScreen: {
    requiresSignIn: true,
    animation: 'none',
    load: () => import('./media/VirtualTourLinkScreen').then((module) => module.VirtualTourLinkScreen),
  },
  EntryFirstScreen: {
    requiresSignIn: true,
    load: () => import('./fields/EntryFirstScreen').then((module) => module.EntryFirstScreen),
  },
  EntrySecondScreen: {
    requiresSignIn: true,
    load: () => import('./fields/EntrySecondScreen').then((module) => module.EntrySecondScreen),
  },
  EditListingScreen: {
    requiresSignIn: true,
    analyticsName: 'listing_data',
    about: ({ listing }) => listing?.id,
    opensScreenPerId: true,
    load: () => import('./edit/EditListingScreen').then((module) => module.EditListingScreen),
  },
  ListingPreviewScreen: {
    requiresSignIn: true,
    about: ({ listing }) => listing,
    load: () => import('./preview/ListingPreviewScreen').then((module) => module.ListingPreviewScreen),
  },
} satisfies Partial<RouteDefinitions>;

export const addingModals = {
  adding: {
    title: 'adding_modal_title',
    hideBackButton: true,
    contentHeight: true,
    load: () => import('./AddingModal').then((module) => module.AddingModal),
  },
} satisfies Partial<ModalDefinitions>;
