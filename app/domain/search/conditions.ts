import type { Condition, DailyRentingFilter, WhereInput } from '@/contract/generated';
import { findSearchField } from './fields';

/** The flag of a listing that names where it comes from. */
export type ListingSource = 'unverified_owner' | 'verified_owner' | 'direct_from_owners' | 'unique_listing';

type Bound = number | null | undefined;
export type Range = readonly [Bound, Bound];

/** A position in the list of choices, a range, or a switch. Null when the user has cleared it. */
export type FilterValue = number | string | boolean | Range | null | undefined;

export interface SearchFilter {
  filters: Readonly<Record<string, FilterValue>>;
  /** The greatest age in milliseconds, -1 for any. */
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

// Ends that were typed in the wrong order are put right.
function between([from, to]: Range): Condition | undefined {
  if (typeof from === 'number' && typeof to === 'number') {
    return { gte: Math.min(from, to), lte: Math.max(from, to) };
  }
  if (typeof from === 'number') return { gte: from };
  return typeof to === 'number' ? { lte: to } : undefined;
}

// An empty input and 0 both leave an end open.
const withoutZeros = ([from, to]: Range): Range => [from || null, to || null];

function priceCondition(filters: SearchFilter['filters'], key: (typeof priceKeys)[number]): Condition {
  const [from, to] = withoutZeros(asRange(filters[key]));
  // Entered for a month, kept by the listings as the total of a year.
  const times = key === 'price_12_payments' ? 12 : 1;
  return { gte: minPrice, lte: maxPrice, ...between([from && from * times, to && to * times]) };
}

function fieldCondition(key: string, value: FilterValue): Condition | undefined {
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
      return key.includes('price_') ? undefined : between(withoutZeros(asRange(value)));
    default:
      return undefined;
  }
}

export function buildFilterQuery({ filters, listingDays, listingTypes, keyword }: SearchFilter): WhereInput {
  const where: WhereInput = {};
  const priceKey = priceKeys[Number(filters.billing_period)] ?? 'price';

  for (const [key, value] of Object.entries(filters)) {
    if (!isSet(value)) continue;
    // Written again for every key, so a later one closes a price range that was left half open.
    where[priceKey] = priceCondition(filters, priceKey);
    const condition = fieldCondition(key, value);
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
  const range = price && between(price);
  if (range) query.range_price = range;
  return query;
}
