import { ecensGATracker } from '@/app/api/analytics';
import { logAdjustEvent } from '@/app/core/attribution';
import type { PaidListing } from '../paymentDetails';

interface Purchase {
  /** Riyals. */
  value: number;
  reference?: string;
  listing?: PaidListing;
  couponCode?: string;
}

/** Once for each payment by card. */
export function reportPurchase({ value, reference = '', listing, couponCode }: Purchase) {
  logAdjustEvent('purchase', { transaction_id: reference, currency: 'SAR', value });
  ecensGATracker().logPurchase(value, reference, listing, couponCode);
}
