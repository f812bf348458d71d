import type { Routes } from '@/app/core/navigation';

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
    forMembers: true,
    load: () => import('./BMLConfirmationScreen').then((module) => module.BMLConfirmationScreen),
  },
  BMLVerificationScreen: {
    forMembers: true,
    animation: 'none',
    load: () => import('./BMLVerificationScreen').then((module) => module.BMLVerificationScreen),
  },
} satisfies Partial<Routes>;
