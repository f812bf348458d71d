import { hashKey } from '@tanstack/react-query';
import type { ReportedListing } from '@/app/api/analytics';

/** What is paid for: a fee, a package, a transaction type of the server's, or a record like them. */
export interface PaidPackage {
  name?: string | null;
  /** The price in riyals. */
  value?: number | null;
  /** An offer price, which holds even when it is 0. */
  new_value?: number | null;
  /** The transaction type; `type_id` is read where there is none. */
  sub_pkg_type?: number | null;
  type_id?: number | string | null;
  /** Further keys for the server. */
  other?: Record<string, unknown>;
}

export type PaidListing = ReportedListing;

export interface Payload extends Record<string, unknown> {
  type?: number | string | null;
  listing_id?: number;
}

export interface PaymentDetails {
  /** Riyals. */
  value: number;
  /** The server learns the transaction type openly, not from the encrypted payload. */
  isOldMethod: boolean;
  /** Goes to the server as its text, so the keys keep their order. */
  payload: Payload;
}

/**
 * Names the thing that is paid for. What its form makes anew with each press tells it from no other:
 * whoever goes back and presses again pays for the same.
 */
export function saleOf({ request_id, rnpl_application_id, offer_amount, ...thing }: Payload) {
  return `sale/${hashKey([thing])}`;
}

export const isSale = (name: string) => name.startsWith('sale/');

const priceOf = ({ new_value, value }: PaidPackage) => new_value ?? value ?? undefined;
const typeOf = ({ sub_pkg_type, type_id }: PaidPackage) => sub_pkg_type ?? type_id ?? undefined;

/** Without its type the server would take the money for nothing. */
export const isPayable = (pkg: PaidPackage) => priceOf(pkg) !== undefined && typeOf(pkg) !== undefined;

export function buildPaymentRequest(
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
