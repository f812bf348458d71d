import { getRentablePeriodBracket } from '@/app/core/helpers';
import { type CategoryFields, type ElasticListing, inRiyals } from '@/app/domain';
import { strings } from '@/app/texts';

export interface ListingPrice {
  text: string;
  before?: string;
}

const MONTHLY = 2;

function rentText(listing: ElasticListing, billingPeriod: unknown) {
  switch (billingPeriod ?? 0) {
    case 0:
      return `${inRiyals(listing.price)} / ${strings(listing.rent_period === MONTHLY ? 'monthly' : 'yearly')}`;
    case 1:
      return `${inRiyals(listing.price_2_payments)} / ${strings('semiannually')}`;
    case 2:
      return `${inRiyals(listing.price_4_payments)} / ${strings('quarterly')}`;
    case 3:
      return `${inRiyals(Math.round((listing.price_12_payments ?? 0) / 12))} / ${strings('monthly')}`;
    default:
      return inRiyals(listing.price);
  }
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
  return { text: hasPaymentPrices ? rentText(listing, billingPeriod) : inRiyals(listing.price) };
}
