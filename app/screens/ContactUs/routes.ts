import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ContactUsScreen: undefined;
    }
  }
}

export const contactRoutes = {
  ContactUsScreen: {
    trackedAs: 'contact_us',
    load: () => import('./ContactUsScreen').then((module) => module.ContactUsScreen),
  },
} satisfies Partial<Routes>;
