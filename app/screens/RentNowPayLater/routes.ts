/*
 * Registers the rent plan screens twice under the same five names: once as types for their params
 * and once as an object that says how to load and identify them. The params carry the whole
 * listing, and after an application also its result. The intro screen is open to guests, while the
 * other four require signing in.
 */
import type { RouteDefinitions } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import type { RentNowPayLaterApplication } from './operations';

/**
 * Params of the two screens that show an existing application.
 */
interface ApplicationParams {
  listing: ShownListing;
  detail: RentNowPayLaterApplication;
}

/**
 * Merges these screens into React Navigation's global param list, so that navigate checks their
 * names and params.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RNPLUserIntroScreen: { listing: ShownListing };
      RNPLApplicationFormScreen: { listing: ShownListing };
      RNPLApplicationDetailScreen: ApplicationParams;
      RNPLPaymentsScheduleScreen: ApplicationParams;
      RNPLActivationScreen: { listing: ShownListing };
    }
  }
}

/**
 * With satisfies, the entries are checked against RouteDefinitions but keep their own exact types.
 */
export const rentNowPayLaterRoutes = {
  RNPLUserIntroScreen: {
    analyticsName: 'rnpl_application',
    // The optional chaining gives undefined, not an error, when the params have no listing.
    about: ({ listing }) => listing?.id,
    opensScreenPerId: true,
    // The dynamic import runs when load is called, and then() takes the named component out of the
    // module.
    load: () => import('./RNPLUserIntroScreen').then((module) => module.RNPLUserIntroScreen),
  },
  RNPLApplicationFormScreen: {
    requiresSignIn: true,
    analyticsName: 'rnpl_application',
    about: ({ listing }) => listing?.id,
    opensScreenPerId: true,
    load: () => import('./RNPLApplicationFormScreen').then((module) => module.RNPLApplicationFormScreen),
  },
  RNPLApplicationDetailScreen: {
    requiresSignIn: true,
    analyticsName: 'rnpl_application',
    // Gives the application's id, but only if the listing is there too.
    about: ({ listing, detail }) => listing && detail?.id,
    opensScreenPerId: true,
    load: () => import('./RNPLApplicationDetailScreen').then((module) => module.RNPLApplicationDetailScreen),
  },
  RNPLPaymentsScheduleScreen: {
    requiresSignIn: true,
    analyticsName: 'rnpl_payment_schedule',
    // The application's id is enough here, whether or not there is a listing.
    about: ({ detail }) => detail?.id,
    opensScreenPerId: true,
    load: () => import('./RNPLPaymentsScheduleScreen').then((module) => module.RNPLPaymentsScheduleScreen),
  },
  RNPLActivationScreen: {
    requiresSignIn: true,
    analyticsName: 'rnpl_activation',
    about: ({ listing }) => listing?.id,
    opensScreenPerId: true,
    load: () => import('./RNPLActivationScreen').then((module) => module.RNPLActivationScreen),
  },
} satisfies Partial<RouteDefinitions>;
