import { getRentablePeriodBracket } from '@/app/core/helpers';
import {
  applyPaymentPlanPrice,
  type CategoryFields,
  type ElasticListing,
  formatDailyOrMonthlyPeriod,
  formatRiyals,
  getPeriod,
} from '@/app/domain';
import { strings } from '@/app/texts';

export interface ListingPrice {
  text: string;
  before?: string;
}

/** Returns the price of a listing as text. `before` is the price without the discount. */
export function formatListingPrice(
  listing: ElasticListing,
  category?: CategoryFields,
  billingPeriod?: unknown,
): ListingPrice {
  const { daily_rentable, range_price, original_range_price, extended_details } = listing;
  if (!listing.published) return { text: strings('unpublished') };
  if (daily_rentable && range_price) {
    const isReduced = original_range_price && original_range_price !== range_price;
    return {
      text: formatRiyals(range_price),
      before: isReduced ? formatRiyals(original_range_price) : undefined,
    };
  }
  if (daily_rentable) {
    return { text: strings(getRentablePeriodBracket(extended_details?.minimum_booking_days ?? 0)) };
  }
  const hasPaymentPrices = category?.fields.some((key) => key.includes('price_'));
  if (!hasPaymentPrices) return { text: `${formatRiyals(listing.price)} ${getPeriod(listing)}`.trim() };
  const rent = applyPaymentPlanPrice(listing, billingPeriod);
  return {
    text: `${formatRiyals(rent.price)} ${formatDailyOrMonthlyPeriod(rent) || `/ ${strings('yearly')}`}`,
  };
}
