import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { categoriesIds } from '../categories/definitions';
import { numberWithCommas } from '../helpers/texts';
import type { ListingFields } from '../records/listing';
import { rentPeriods } from '../records/rentPeriods';
import { type DetailIcon, mapFieldsToSvgs } from './icons';

type PartialListing = Partial<ListingFields>;

const {
  APARTMENT_FOR_RENT,
  BUILDING_FOR_RENT,
  BUILDING_FOR_SALE,
  LAND_FOR_RENT,
  LAND_FOR_SALE,
  LOUNGE_FOR_RENT,
  LOUNGE_FOR_SALE,
  ROOM_FOR_RENT,
} = categoriesIds;

const isOneOf = (listing: PartialListing, ...categories: number[]) =>
  categories.includes(listing.category ?? 0);

const { DAILY, MONTHLY, YEARLY } = rentPeriods;
const shortPeriods = { [DAILY]: 'daily', [MONTHLY]: 'monthly' } as const;
const MONTHLY_PLAN = 3;
const uses = { 1: 'residential', 2: 'commercial', 3: 'commercial_residential' } as const;
const roomCounts = { 2: 'two_bed_rooms', 3: 'three_bed_rooms', 4: 'four_bed_rooms' } as const;

const findTextKey = <Key extends string>(keys: Record<number, Key>, value?: number | null): Key | undefined =>
  keys[value ?? 0];

/**
 * Returns "/ Daily" or "/ Monthly", or an empty text for all other listings, such as yearly rents and sales.
 */
export function formatDailyOrMonthlyPeriod({ rent_period }: PartialListing) {
  const period = findTextKey(shortPeriods, rent_period);
  return period ? `/ ${strings(period)}` : '';
}

/**
 * Returns "/ Daily", "/ Monthly", or "/ Yearly". Only apartments, lounges, and rooms get "/ Yearly". For
 * other yearly rents, and for sales, the text is empty.
 */
export function getPeriod(listing: PartialListing) {
  const isYearly =
    listing.rent_period === YEARLY && isOneOf(listing, APARTMENT_FOR_RENT, LOUNGE_FOR_RENT, ROOM_FOR_RENT);
  return isYearly ? `/ ${strings('yearly')}` : formatDailyOrMonthlyPeriod(listing);
}

function formatRoomCount(beds?: number | null) {
  if (beds === 1) return `1 ${strings('category_11')}`;
  if (beds === 5) return `5+${strings('category_11')}`;
  return strings(findTextKey(roomCounts, beds));
}

/** Returns a one-line summary of a listing for its card. */
export function getBrief(listing: PartialListing) {
  const { area, beds, type, livings, wc, apts, stores, street_width } = listing;
  const parts = [
    area && `${area} ${strings('m2')}`,
    formatRoomCount(beds),
    strings(findTextKey(uses, type)),
    livings && `${livings} ${strings('fil_living_rooms')}`,
    wc && `${wc} ${strings('fil_wc')}`,
  ];
  if (isOneOf(listing, BUILDING_FOR_SALE, BUILDING_FOR_RENT)) {
    parts.push(apts && `${apts} ${strings('category_1')}`, stores && `${stores} ${strings('category_5')}`);
  }
  if (isOneOf(listing, LOUNGE_FOR_SALE, LOUNGE_FOR_RENT)) {
    parts.push(
      listing.family_section && strings('fil_family_section'),
      listing.tent && strings('fil_tent'),
      listing.pool && strings('fil_pool'),
      (listing.fb || listing.vb) && strings('fil_field'),
      listing.playground && strings('fil_playground'),
    );
  }
  if (isOneOf(listing, LAND_FOR_SALE, LAND_FOR_RENT)) {
    parts.push(street_width && `${street_width} ${strings('m')} ${strings('fil_street_width')}`);
  }
  return parts.filter(Boolean).join(', ');
}

const units = [
  [1000000000, 'billion'],
  [1000000, 'million'],
  [1000, 'thousand'],
] as const;

/** Shortens a price: 1250000 becomes "1.3 M". */
export function getReadablePrice(value: number | null | undefined) {
  const price = value ?? 0;
  const unit = units.find(([size]) => price >= size);
  if (!unit) return String(price);
  const [size, name] = unit;
  return `${Math.round(price / (size / 10)) / 10} ${strings(name)}`;
}

interface PricedListing extends PartialListing {
  /** The price for the dates of the current search. */
  range_price?: number | null;
}

/**
 * Returns the listing with its price for a payment plan. If the listing isn't offered with this plan, it
 * keeps its normal price.
 */
export function applyPaymentPlanPrice<Rent extends PricedListing>(
  listing: Rent,
  billingPeriod: unknown,
): Rent {
  const { price_2_payments, price_4_payments, price_12_payments } = listing;
  if (billingPeriod === MONTHLY_PLAN && price_12_payments) {
    return { ...listing, price: Math.round(price_12_payments / 12), rent_period: MONTHLY };
  }
  // The prices for 2 and for 4 payments are totals for a whole year, so the listing gets a yearly price.
  const sum = [undefined, price_2_payments, price_4_payments][Number(billingPeriod)];
  return sum ? { ...listing, price: sum, rent_period: YEARLY } : listing;
}

/** Formats the price for a map marker. The period is left out for yearly rents. */
export const formatMapPrice = (listing: PricedListing) =>
  listing.range_price
    ? getReadablePrice(listing.range_price)
    : `${getReadablePrice(listing.price)} ${formatDailyOrMonthlyPeriod(listing)}`.trim();

export interface ListingBadge {
  key: 'area' | 'beds' | 'type' | 'livings' | 'wc' | 'street_width';
  text: string;
  Icon: DetailIcon;
}

export function getListingIconsBrief(listing: PartialListing): ListingBadge[] {
  const { area, beds, livings, wc, street_width } = listing;
  const use = findTextKey(uses, listing.type);
  const badges: ListingBadge[] = [];
  const add = (key: ListingBadge['key'], text: string, Icon: DetailIcon = mapFieldsToSvgs[key]) =>
    badges.push({ key, text, Icon });

  if (area) add('area', `${area} ${strings('m2')}`);
  if (beds) add('beds', beds === 5 ? '5+' : String(beds));
  if (use) add('type', strings(use), mapFieldsToSvgs.commercial);
  if (livings) add('livings', String(livings));
  if (wc) add('wc', String(wc));
  if (street_width && isOneOf(listing, LAND_FOR_SALE, LAND_FOR_RENT)) {
    add('street_width', `${street_width} ${strings('m')}`);
  }
  return badges;
}

// Adds direction marks in Arabic. Without them the minus sign would appear behind the number.
const placeMinusSign = (number: string) =>
  appConfig.lang === 'ar' ? number.replace(/^-/, '\u200f\u200e-') : number;

/** Formats an amount in riyals, such as "1,250,000 SAR". */
export const formatRiyals = (amount: string | number | null | undefined) =>
  `${placeMinusSign(numberWithCommas(amount ?? 0))} ${strings('sar')}`;

/** Formats a price range, such as "1,000 - 2,000 Riyals". */
export function getPriceFromObject(range?: { gte?: number | null; lte?: number | null } | null) {
  const { gte, lte } = range ?? {};
  const riyals = strings('riyals');
  if (gte && lte) return `${numberWithCommas(gte)} - ${numberWithCommas(lte)} ${riyals}`;
  if (gte) return `${strings('price_min')} ${numberWithCommas(gte)} ${riyals}`;
  return lte ? `${strings('price_max')} ${numberWithCommas(lte)} ${riyals}` : '';
}
