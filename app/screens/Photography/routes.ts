import type { Routes } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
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
    forMembers: true,
    about: ({ listing }) => listing?.id,
    opensAnew: true,
    load: () => import('./PhotographyServicesScreen').then((module) => module.PhotographyServicesScreen),
  },
  ProfessionalPhotographyScreen: {
    forMembers: true,
    about: ({ listing, professionalPhotography }) => professionalPhotography && listing?.id,
    opensAnew: true,
    load: () =>
      import('./ProfessionalPhotographyScreen').then((module) => module.ProfessionalPhotographyScreen),
  },
  VirtualTourScreen: {
    forMembers: true,
    about: ({ listing, virtualTour }) => virtualTour && listing?.id,
    opensAnew: true,
    load: () => import('./VirtualTourScreen').then((module) => module.VirtualTourScreen),
  },
} satisfies Partial<Routes>;
