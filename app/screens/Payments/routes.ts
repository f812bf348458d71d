import type { Routes } from '@/app/core/navigation';
import { type PaidListing, type PaidPackage, type PaymentDetails, priceOf } from './paymentDetails';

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
      InstantPayScreen: Checkout & { paymentDetails: PaymentDetails };
      PaymentWebViewScreen: Pick<Checkout, 'listing' | 'onSuccess'> & {
        url: string;
        merchant_reference: string;
        /** Halalas. */
        value: number;
        couponCode?: string;
        onPaid?: () => void;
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
  InstantPayScreen: {
    trackedAs: 'payfort',
    animation: 'none',
    about: ({ paymentDetails }) => paymentDetails,
    load: () => import('./InstantPayScreen').then((module) => module.InstantPayScreen),
  },
  PaymentWebViewScreen: {
    // Without an address it goes back by itself.
    about: () => true,
    load: () => import('./gateway/PaymentWebViewScreen').then((module) => module.PaymentWebViewScreen),
  },
  PaymentSuccessScreen: {
    load: () => import('./PaymentSuccessScreen').then((module) => module.PaymentSuccessScreen),
  },
} satisfies Partial<Routes>;
