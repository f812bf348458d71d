import { ecensGATracker } from '@/app/api/analytics';
import { logAdjustEvent } from '@/app/core/attribution';
import type { PaidListing } from '../paymentDetails';

interface Purchase {
  /** In riyals. */
  value: number;
  reference?: string;
  listing?: PaidListing;
  couponCode?: string;
}

/** Sends a purchase to analytics. Call this once per card payment. */
export function trackPurchase({ value, reference = '', listing, couponCode }: Purchase) {
  logAdjustEvent('purchase', { transaction_id: reference, currency: 'SAR', value });
  ecensGATracker().logPurchase(value, reference, listing, couponCode);
}
