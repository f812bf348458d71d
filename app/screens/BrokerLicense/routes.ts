/*
 * Registers the question screen and the form screen of the license check. Neither takes params,
 * both require a signed-in user, and their modules are imported when `load` is called.
 */
import type { RouteDefinitions } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      BMLConfirmationScreen: undefined;
      BMLVerificationScreen: undefined;
    }
  }
}

export const brokerLicenseRoutes = {
  BMLConfirmationScreen: {
    requiresSignIn: true,
    load: () => import('./BMLConfirmationScreen').then((module) => module.BMLConfirmationScreen),
  },
  BMLVerificationScreen: {
    requiresSignIn: true,
    animation: 'none',
    load: () => import('./BMLVerificationScreen').then((module) => module.BMLVerificationScreen),
  },
} satisfies Partial<RouteDefinitions>;
