import type { Routes } from '@/app/core/navigation';
import type { ShownListing } from '@/app/screens/Listing';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SpecialDaysPricingScreen: { listing: ShownListing };
    }
  }
}

export const dailyRentRoutes = {
  SpecialDaysPricingScreen: {
    about: ({ listing }) => listing,
    load: () =>
      import('./pricing/SpecialDaysPricingScreen').then((module) => module.SpecialDaysPricingScreen),
  },
} satisfies Partial<Routes>;
