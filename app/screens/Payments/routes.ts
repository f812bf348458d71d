import type { Routes } from '@/app/core/navigation';
import type { InvoiceId } from './history/operations';
import type { FeeDefinition } from './operations';
import { isPayable, type PaidListing, type PaidPackage, type PaymentDetails } from './paymentDetails';
import type { BankCode } from './transfer/banks';

/** What whoever sells adds to a payment. */
export interface Seller {
  /** Whether the server holds it as paid already: asked where an answer was lost, before another charge. */
  wasPaid?: () => Promise<boolean>;
  /** As soon as it is paid, wherever the user is by then. */
  onPaid?: () => void;
  /** Opens the next page once the payment has closed and the page that sells is shown; else the map. */
  onSuccess?: () => void;
}

export interface Objection {
  reason: string;
  /** Runs once the reason has been read and the page that sells is shown. */
  onRead: () => void;
}

interface Checkout extends Seller {
  listing?: PaidListing;
  /** Asked before each charge. */
  objection?: () => Promise<Objection | undefined>;
  /** Runs after the user has gone back without paying. */
  onCancel?: () => void;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      PaymentMethodScreen: Checkout & {
        pkg: PaidPackage;
        isOldMethod?: boolean;
        /** True by default. */
        showWireTransfer?: boolean;
      };
      InstantPayScreen: Checkout & { paymentDetails: PaymentDetails };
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
    forMembers: true,
    trackedAs: 'payment_method',
    animation: 'none',
    about: ({ pkg, listing }) => pkg && isPayable(pkg) && JSON.stringify([pkg, listing?.id]),
    opensAnew: true,
    load: () => import('./PaymentMethodScreen').then((module) => module.PaymentMethodScreen),
  },
  InstantPayScreen: {
    forMembers: true,
    trackedAs: 'payfort',
    animation: 'none',
    about: ({ paymentDetails }) => paymentDetails,
    load: () => import('./InstantPayScreen').then((module) => module.InstantPayScreen),
  },
  PaymentSuccessScreen: {
    forMembers: true,
    load: () => import('./PaymentSuccessScreen').then((module) => module.PaymentSuccessScreen),
  },
  PaymentCardsScreen: {
    forMembers: true,
    load: () => import('./card/PaymentCardsScreen').then((module) => module.PaymentCardsScreen),
  },
  PaymentHistoryScreen: {
    forMembers: true,
    trackedAs: 'my_payment_list',
    load: () => import('./history/PaymentHistoryScreen').then((module) => module.PaymentHistoryScreen),
  },
  InvoiceScreen: {
    forMembers: true,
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
    forMembers: true,
    animation: 'none',
    load: () => import('./transfer/WireTransferScreen').then((module) => module.WireTransferScreen),
  },
  TransferFormScreen: {
    about: ({ destinationBank }) => destinationBank,
    opensAnew: true,
    load: () => import('./transfer/TransferFormScreen').then((module) => module.TransferFormScreen),
  },
} satisfies Partial<Routes>;
