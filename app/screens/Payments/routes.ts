import type { Routes } from '@/app/core/navigation';
import { type PaidListing, type PaidPackage, priceOf } from './paymentDetails';

interface Checkout {
  listing?: PaidListing;
  /** Runs when the user leaves the success screen, and is expected to leave the checkout. */
  onSuccess?: () => void;
  /** Runs after the user has gone back without paying. */
  onCancel?: () => void;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      PaymentMethodScreen: Checkout & {
        pkg: PaidPackage;
        isOldMethod?: boolean;
        /** True without it. */
        showWireTransfer?: boolean;
      };
      PaymentSuccessScreen: { onDismiss?: () => void } | undefined;
    }
  }
}

export const paymentRoutes = {
  PaymentMethodScreen: {
    trackedAs: 'payment_method',
    animation: 'none',
    about: ({ pkg, listing }) => pkg && priceOf(pkg) !== undefined && JSON.stringify([pkg, listing?.id]),
    opensAnew: true,
    load: () => import('./PaymentMethodScreen').then((module) => module.PaymentMethodScreen),
  },
  PaymentSuccessScreen: {
    load: () => import('./PaymentSuccessScreen').then((module) => module.PaymentSuccessScreen),
  },
} satisfies Partial<Routes>;
