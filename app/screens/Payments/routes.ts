import type { RouteDefinitions } from '@/app/core/navigation';
import type { InvoiceId } from './history/operations';
import type { FeeDefinition } from './operations';
import { hasPriceAndType, type PaidListing, type PaidPackage, type PaymentDetails } from './paymentDetails';
import type { BankCode } from './transfer/banks';

/** Callbacks that a feature passes to the checkout when selling something. */
export interface PaymentCallbacks {
  /**
   * Asks the server whether the purchase is already paid. Called before another charge if a response was
   * lost.
   */
  wasPaid?: () => Promise<boolean>;
  /** Called right after the payment, even if the user has left the checkout. */
  onPaid?: () => void;
  /** Opens the next screen after the payment screens have closed. Without this callback, the map opens. */
  onSuccess?: () => void;
}

export interface PaymentObjection {
  reason: string;
  /** Called after the user has read the reason and returned to the selling screen. */
  onRead: () => void;
}

interface CheckoutParams extends PaymentCallbacks {
  listing?: PaidListing;
  /** Returns a reason not to charge, if there is one. Called before each charge. */
  objection?: () => Promise<PaymentObjection | undefined>;
  /** Called after the user has gone back without paying. */
  onCancel?: () => void;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      PaymentMethodScreen: CheckoutParams & {
        pkg: PaidPackage;
        isOldMethod?: boolean;
        /** True by default. */
        showWireTransfer?: boolean;
      };
      InstantPayScreen: CheckoutParams & { paymentDetails: PaymentDetails };
      PaymentCardsScreen: undefined;
      PaymentHistoryScreen: undefined;
      InvoiceScreen: InvoiceId;
      PackagesAndSubscriptionsScreen: undefined;
      MarketerPackagesScreen: undefined;
      OwnersFeesScreen: undefined;
      OwnerFeesAdsNumber: { fee: FeeDefinition };
      WireTransferScreen: undefined;
      TransferFormScreen: { destinationBank: BankCode };
      PaymentSuccessScreen: { onDismiss?: () => void } | undefined;
    }
  }
}

export const paymentRoutes = {
  PaymentMethodScreen: {
    requiresSignIn: true,
    analyticsName: 'payment_method',
    animation: 'none',
    about: ({ pkg, listing }) => pkg && hasPriceAndType(pkg) && JSON.stringify([pkg, listing?.id]),
    opensScreenPerId: true,
    load: () => import('./PaymentMethodScreen').then((module) => module.PaymentMethodScreen),
  },
  InstantPayScreen: {
    requiresSignIn: true,
    analyticsName: 'payfort',
    animation: 'none',
    about: ({ paymentDetails }) => paymentDetails,
    load: () => import('./InstantPayScreen').then((module) => module.InstantPayScreen),
  },
  PaymentSuccessScreen: {
    requiresSignIn: true,
    load: () => import('./PaymentSuccessScreen').then((module) => module.PaymentSuccessScreen),
  },
  PaymentCardsScreen: {
    requiresSignIn: true,
    load: () => import('./card/PaymentCardsScreen').then((module) => module.PaymentCardsScreen),
  },
  PaymentHistoryScreen: {
    requiresSignIn: true,
    analyticsName: 'my_payment_list',
    load: () => import('./history/PaymentHistoryScreen').then((module) => module.PaymentHistoryScreen),
  },
  InvoiceScreen: {
    requiresSignIn: true,
    about: ({ payment_id }) => payment_id,
    load: () => import('./history/InvoiceScreen').then((module) => module.InvoiceScreen),
  },
  PackagesAndSubscriptionsScreen: {
    animation: 'none',
    load: () =>
      import('./offers/PackagesAndSubscriptionsScreen').then(
        (module) => module.PackagesAndSubscriptionsScreen,
      ),
  },
  MarketerPackagesScreen: {
    animation: 'none',
    load: () => import('./offers/MarketerPackagesScreen').then((module) => module.MarketerPackagesScreen),
  },
  OwnersFeesScreen: {
    load: () => import('./offers/OwnersFeesScreen').then((module) => module.OwnersFeesScreen),
  },
  OwnerFeesAdsNumber: {
    animation: 'none',
    about: ({ fee }) => fee,
    load: () => import('./offers/OwnerFeesAdsNumber').then((module) => module.OwnerFeesAdsNumber),
  },
  WireTransferScreen: {
    requiresSignIn: true,
    animation: 'none',
    load: () => import('./transfer/WireTransferScreen').then((module) => module.WireTransferScreen),
  },
  TransferFormScreen: {
    about: ({ destinationBank }) => destinationBank,
    opensScreenPerId: true,
    load: () => import('./transfer/TransferFormScreen').then((module) => module.TransferFormScreen),
  },
} satisfies Partial<RouteDefinitions>;
