import type { RouteDefinitions } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ContactUsScreen: undefined;
    }
  }
}

export const contactRoutes = {
  ContactUsScreen: {
    analyticsName: 'contact_us',
    load: () => import('./ContactUsScreen').then((module) => module.ContactUsScreen),
  },
} satisfies Partial<RouteDefinitions>;
