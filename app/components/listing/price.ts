import { getRentablePeriodBracket } from '@/app/core/helpers';
import {
  type CategoryFields,
  type ElasticListing,
  getPeriod,
  getShortPeriod,
  inRiyals,
  pricedOnPlan,
} from '@/app/domain';
import { strings } from '@/app/texts';

export interface ListingPrice {
  text: string;
  before?: string;
}

/** `before` is the price without its discount. */
export function getListingPrice(
  listing: ElasticListing,
  category?: CategoryFields,
  billingPeriod?: unknown,
): ListingPrice {
  const { daily_rentable, range_price, original_range_price, extended_details } = listing;
  if (!listing.published) return { text: strings('unpublished') };
  if (daily_rentable && range_price) {
    const isReduced = original_range_price && original_range_price !== range_price;
    return { text: inRiyals(range_price), before: isReduced ? inRiyals(original_range_price) : undefined };
  }
  if (daily_rentable) {
    return { text: strings(getRentablePeriodBracket(extended_details?.minimum_booking_days ?? 0)) };
  }
  const hasPaymentPrices = category?.fields.some((key) => key.includes('price_'));
  if (!hasPaymentPrices) return { text: `${inRiyals(listing.price)} ${getPeriod(listing)}`.trim() };
  const rent = pricedOnPlan(listing, billingPeriod);
  return { text: `${inRiyals(rent.price)} ${getShortPeriod(rent) || `/ ${strings('yearly')}`}` };
}
