import type { Routes } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import type { RentNowPayLaterApplication } from './operations';

interface Applied {
  listing: ShownListing;
  detail: RentNowPayLaterApplication;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RNPLUserIntroScreen: { listing: ShownListing };
      RNPLApplicationFormScreen: { listing: ShownListing };
      RNPLApplicationDetailScreen: Applied;
      RNPLPaymentsScheduleScreen: Applied;
      RNPLActivationScreen: { listing: ShownListing };
    }
  }
}

export const rentNowPayLaterRoutes = {
  RNPLUserIntroScreen: {
    trackedAs: 'rnpl_application',
    about: ({ listing }) => listing?.id,
    opensAnew: true,
    load: () => import('./RNPLUserIntroScreen').then((module) => module.RNPLUserIntroScreen),
  },
  RNPLApplicationFormScreen: {
    forMembers: true,
    trackedAs: 'rnpl_application',
    about: ({ listing }) => listing?.id,
    opensAnew: true,
    load: () => import('./RNPLApplicationFormScreen').then((module) => module.RNPLApplicationFormScreen),
  },
  RNPLApplicationDetailScreen: {
    forMembers: true,
    trackedAs: 'rnpl_application',
    about: ({ listing, detail }) => listing && detail?.id,
    opensAnew: true,
    load: () => import('./RNPLApplicationDetailScreen').then((module) => module.RNPLApplicationDetailScreen),
  },
  RNPLPaymentsScheduleScreen: {
    forMembers: true,
    trackedAs: 'rnpl_payment_schedule',
    about: ({ detail }) => detail?.id,
    opensAnew: true,
    load: () => import('./RNPLPaymentsScheduleScreen').then((module) => module.RNPLPaymentsScheduleScreen),
  },
  RNPLActivationScreen: {
    forMembers: true,
    trackedAs: 'rnpl_activation',
    about: ({ listing }) => listing?.id,
    opensAnew: true,
    load: () => import('./RNPLActivationScreen').then((module) => module.RNPLActivationScreen),
  },
} satisfies Partial<Routes>;
