import type { Condition, DailyRentingFilter, WhereInput } from '@/contract/generated';
import { findSearchField } from './fields';

/**
 * Source of a listing, for the search filter. Each source is also the name of a listing field, which is 1 if
 * the listing comes from this source.
 */
export type ListingSource = 'unverified_owner' | 'verified_owner' | 'direct_from_owners' | 'unique_listing';

type Bound = number | null | undefined;
export type Range = readonly [Bound, Bound];

/**
 * The value of a filter: the index of a choice, a range, or a switch. Null after the user has cleared the
 * filter.
 */
export type FilterValue = number | string | boolean | Range | null | undefined;

export interface SearchFilter {
  filters: Readonly<Record<string, FilterValue>>;
  /** Maximum age of the listings in milliseconds, or -1 for any age. */
  listingDays: number;
  listingTypes: ListingSource | null;
  keyword: string;
  dailyRentFilter?: {
    availability: number;
    bookingCheckInTimestamp?: number;
    bookingCheckOutTimestamp?: number;
    price?: Range;
  };
}

const minPrice = 1;
const maxPrice = 1000000000000;

const priceKeys = ['price', 'price_2_payments', 'price_4_payments', 'price_12_payments'] as const;

const isSet = (value: FilterValue) =>
  value !== null && value !== undefined && value !== false && value !== '';

const asRange = (value: FilterValue): Range => (Array.isArray(value) ? (value as Range) : [null, null]);

// Converts a range to a search condition. Swaps the bounds if the user has entered them in the wrong order.
function toCondition([from, to]: Range): Condition | undefined {
  if (typeof from === 'number' && typeof to === 'number') {
    return { gte: Math.min(from, to), lte: Math.max(from, to) };
  }
  if (typeof from === 'number') return { gte: from };
  return typeof to === 'number' ? { lte: to } : undefined;
}

// Treats an empty input and 0 as no limit.
const replaceZerosWithNull = ([from, to]: Range): Range => [from || null, to || null];

function toPriceCondition(filters: SearchFilter['filters'], key: (typeof priceKeys)[number]): Condition {
  const [from, to] = replaceZerosWithNull(asRange(filters[key]));
  // Users enter the price per month, but listings have the total for a year.
  const factor = key === 'price_12_payments' ? 12 : 1;
  return { gte: minPrice, lte: maxPrice, ...toCondition([from && from * factor, to && to * factor]) };
}

function toFieldCondition(key: string, value: FilterValue): Condition | undefined {
  const field = findSearchField(key);
  switch (field?.type) {
    case 'taps':
    case 'picker': {
      const choice = field.choices.ar[Number(value)];
      return choice && { [choice.query.op]: choice.query.value };
    }
    case 'radio':
      return { eq: value as number | boolean };
    case 'two-input-range':
      return key.includes('price_') ? undefined : toCondition(replaceZerosWithNull(asRange(value)));
    default:
      return undefined;
  }
}

export function buildFilterQuery({ filters, listingDays, listingTypes, keyword }: SearchFilter): WhereInput {
  const where: WhereInput = {};
  const priceKey = priceKeys[Number(filters.billing_period)] ?? 'price';

  for (const [key, value] of Object.entries(filters)) {
    if (!isSet(value)) continue;
    // Any active filter also limits the price: to the entered limits, or else to `minPrice` and `maxPrice`.
    // There is one exception. If `price` is the last active filter, `Object.assign` replaces this condition
    // with only the limits that the user has entered.
    where[priceKey] = toPriceCondition(filters, priceKey);
    const condition = toFieldCondition(key, value);
    if (condition) Object.assign(where, { [key]: condition });
  }

  if (listingDays !== -1) where.create_time = { gte: Math.floor((Date.now() - listingDays) / 1000) };
  if (listingTypes) where[listingTypes] = { eq: 1 };
  if (keyword) where.keyword = keyword;
  return where;
}

export function buildDailyRentFilterQuery({
  dailyRentFilter,
}: Pick<SearchFilter, 'dailyRentFilter'>): DailyRentingFilter | undefined {
  if (!dailyRentFilter) return undefined;
  const { availability, bookingCheckInTimestamp, bookingCheckOutTimestamp, price } = dailyRentFilter;
  const query: DailyRentingFilter = { availability: { eq: availability } };
  if (!bookingCheckInTimestamp || !bookingCheckOutTimestamp) return query;

  query.day_date = { gte: bookingCheckInTimestamp, lte: bookingCheckOutTimestamp };
  const range = price && toCondition(price);
  if (range) query.range_price = range;
  return query;
}
