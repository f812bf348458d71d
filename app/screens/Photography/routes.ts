import type { Routes } from '@/app/core/navigation';
import type { ShownListing } from '@/app/screens/Listing';
import type { PhotographyConfigurations, VirtualTourConfigurations } from './operations';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      PhotographyServicesScreen: { listing: ShownListing };
      ProfessionalPhotographyScreen: {
        listing: ShownListing;
        professionalPhotography: Pick<
          PhotographyConfigurations,
          'price' | 'transaction_type' | 'support_user_ids'
        >;
      };
      VirtualTourScreen: {
        listing: ShownListing;
        virtualTour: Pick<VirtualTourConfigurations, 'transaction_type'>;
      };
    }
  }
}

export const photographyRoutes = {
  PhotographyServicesScreen: {
    about: ({ listing }) => listing,
    load: () => import('./PhotographyServicesScreen').then((module) => module.PhotographyServicesScreen),
  },
  ProfessionalPhotographyScreen: {
    about: ({ listing, professionalPhotography }) => professionalPhotography && listing,
    load: () =>
      import('./ProfessionalPhotographyScreen').then((module) => module.ProfessionalPhotographyScreen),
  },
  VirtualTourScreen: {
    about: ({ listing, virtualTour }) => virtualTour && listing,
    load: () => import('./VirtualTourScreen').then((module) => module.VirtualTourScreen),
  },
} satisfies Partial<Routes>;
