import { getRentablePeriodBracket } from '@/app/core/helpers';
import { type CategoryFields, type ElasticListing, getPeriod, getShortPeriod, inRiyals } from '@/app/domain';
import { strings } from '@/app/texts';

export interface ListingPrice {
  text: string;
  before?: string;
}

const MONTHLY_PLAN = 3;

function rentText(listing: ElasticListing, billingPeriod: unknown) {
  const { price, price_2_payments, price_4_payments, price_12_payments } = listing;
  if (billingPeriod === MONTHLY_PLAN && price_12_payments) {
    return `${inRiyals(Math.round(price_12_payments / 12))} / ${strings('monthly')}`;
  }
  const yearly = `/ ${strings('yearly')}`;
  // However often one pays, it is the sum of a year, and the price filter compares it. What is not
  // let on that plan, as in lists of one's own, keeps its price.
  const sum = [undefined, price_2_payments, price_4_payments][Number(billingPeriod)];
  return sum ? `${inRiyals(sum)} ${yearly}` : `${inRiyals(price)} ${getShortPeriod(listing) || yearly}`;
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
  if (hasPaymentPrices) return { text: rentText(listing, billingPeriod) };
  return { text: `${inRiyals(listing.price)} ${getPeriod(listing)}`.trim() };
}
