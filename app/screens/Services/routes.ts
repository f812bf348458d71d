import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ServicesScreen: undefined;
      LegalDocsScreen: undefined;
    }
  }
}

export const servicesRoutes = {
  ServicesScreen: {
    trackedAs: 'services',
    load: () => import('./ServicesScreen').then((module) => module.ServicesScreen),
  },
  LegalDocsScreen: { load: () => import('./LegalDocsScreen').then((module) => module.LegalDocsScreen) },
} satisfies Partial<Routes>;
