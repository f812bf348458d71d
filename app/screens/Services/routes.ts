import type { ModalDefinitions, RouteDefinitions } from '@/app/core/navigation';
import type { ConstructionService } from './construction/services';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ServicesScreen: undefined;
      LegalDocsScreen: undefined;
      ConstructionAndDesignScreen: undefined;
      BuildingConstructionScreen: { service: ConstructionService };
      StcServicesScreen: undefined;
    }
  }
  interface ModalParamList {
    services: undefined;
  }
}

export const servicesRoutes = {
  ServicesScreen: {
    analyticsName: 'services',
    load: () => import('./ServicesScreen').then((module) => module.ServicesScreen),
  },
  LegalDocsScreen: { load: () => import('./LegalDocsScreen').then((module) => module.LegalDocsScreen) },
  ConstructionAndDesignScreen: {
    analyticsName: 'construction',
    load: () =>
      import('./construction/ConstructionAndDesignScreen').then(
        (module) => module.ConstructionAndDesignScreen,
      ),
  },
  BuildingConstructionScreen: {
    about: ({ service }) => service,
    opensScreenPerId: true,
    load: () =>
      import('./construction/BuildingConstructionScreen').then((module) => module.BuildingConstructionScreen),
  },
  StcServicesScreen: {
    analyticsName: 'stc',
    load: () => import('./StcServicesScreen').then((module) => module.StcServicesScreen),
  },
} satisfies Partial<RouteDefinitions>;

export const servicesModals = {
  services: {
    title: 'services',
    load: () => import('./modal/ServicesModal').then((module) => module.ServicesModal),
  },
} satisfies Partial<ModalDefinitions>;
