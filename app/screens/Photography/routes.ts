import type { RouteDefinitions } from '@/app/core/navigation';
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
    requiresSignIn: true,
    about: ({ listing }) => listing?.id,
    opensScreenPerId: true,
    load: () => import('./PhotographyServicesScreen').then((module) => module.PhotographyServicesScreen),
  },
  ProfessionalPhotographyScreen: {
    requiresSignIn: true,
    about: ({ listing, professionalPhotography }) => professionalPhotography && listing?.id,
    opensScreenPerId: true,
    load: () =>
      import('./ProfessionalPhotographyScreen').then((module) => module.ProfessionalPhotographyScreen),
  },
  VirtualTourScreen: {
    requiresSignIn: true,
    about: ({ listing, virtualTour }) => virtualTour && listing?.id,
    opensScreenPerId: true,
    load: () => import('./VirtualTourScreen').then((module) => module.VirtualTourScreen),
  },
} satisfies Partial<RouteDefinitions>;
