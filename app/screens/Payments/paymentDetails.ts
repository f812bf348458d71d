import { hashKey } from '@tanstack/react-query';
import type { ReportedListing } from '@/app/api/analytics';

/** What the user buys, such as a fee or a package. */
export interface PaidPackage {
  name?: string | null;
  /** The price in riyals. */
  value?: number | null;
  /** Reduced price in riyals. Used instead of `value`, even if the reduced price is 0. */
  new_value?: number | null;
  /** Transaction type. If missing, `type_id` is used. */
  sub_pkg_type?: number | null;
  type_id?: number | string | null;
  /** Further fields of the payment payload, such as the dates of a stay. */
  other?: Record<string, unknown>;
}

export type PaidListing = ReportedListing;

export interface PaymentPayload extends Record<string, unknown> {
  type?: number | string | null;
  listing_id?: number;
}

export interface PaymentDetails {
  /** In riyals. */
  value: number;
  /**
   * True for listing promotions. Their payment request contains only the transaction type, as plain text. All
   * other payment requests contain the whole `payload`, encrypted by the server.
   */
  isOldMethod: boolean;
  /** Sent to the server as JSON text, so the order of the keys must not change. */
  payload: PaymentPayload;
}

/**
 * Returns a key that identifies the purchase. Leaves out fields that change with every press, so that going
 * back and paying again counts as the same purchase.
 */
export function getPurchaseKey({
  request_id,
  rnpl_application_id,
  offer_amount,
  ...purchase
}: PaymentPayload) {
  return `sale/${hashKey([purchase])}`;
}

/**
 * Returns whether the app must ask about this unresolved attempt before every purchase. True if the attempt's
 * id starts with a key from `getPurchaseKey`. False for bank transfers, and for ids from
 * `toSamePurchaseWarningKey`: the app asks about such an attempt only before the same purchase.
 */
export const mustWarnBeforeEveryPurchase = (attemptId: string) => attemptId.startsWith('sale/');

const priceOf = ({ new_value, value }: PaidPackage) => new_value ?? value ?? undefined;
const typeOf = ({ sub_pkg_type, type_id }: PaidPackage) => sub_pkg_type ?? type_id ?? undefined;

/**
 * Checks that a package has a price and a type. Without a type the server would take the money for nothing.
 */
export const hasPriceAndType = (pkg: PaidPackage) => priceOf(pkg) !== undefined && typeOf(pkg) !== undefined;

export function buildPackagePaymentDetails(
  pkg: PaidPackage,
  { listing, isOldMethod = false }: { listing?: PaidListing; isOldMethod?: boolean },
): PaymentDetails {
  return {
    value: priceOf(pkg) ?? 0,
    isOldMethod,
    payload: {
      type: typeOf(pkg),
      ...(listing?.id && { listing_id: listing.id }),
      ...pkg.other,
    },
  };
}
