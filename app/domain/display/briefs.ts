import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { categoriesIds } from '../categories/definitions';
import { numberWithCommas } from '../helpers/texts';
import type { ListingFields } from '../records/listing';
import { rentPeriods } from '../records/rentPeriods';
import { type DetailIcon, mapFieldsToSvgs } from './icons';

type Brief = Partial<ListingFields>;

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

const isOneOf = (listing: Brief, ...categories: number[]) => categories.includes(listing.category ?? 0);

const { DAILY, MONTHLY, YEARLY } = rentPeriods;
const shortPeriods = { [DAILY]: 'daily', [MONTHLY]: 'monthly' } as const;
const MONTHLY_PLAN = 3;
const uses = { 1: 'residential', 2: 'commercial', 3: 'commercial_residential' } as const;
const roomCounts = { 2: 'two_bed_rooms', 3: 'three_bed_rooms', 4: 'four_bed_rooms' } as const;

const keyOf = <Key extends string>(keys: Record<number, Key>, value?: number | null): Key | undefined =>
  keys[value ?? 0];

/** "/ Monthly": among the rents of a year every other one names its period, wherever it stands. */
export function getShortPeriod({ rent_period }: Brief) {
  const period = keyOf(shortPeriods, rent_period);
  return period ? `/ ${strings(period)}` : '';
}

/** Where the price stands alone, "/ Yearly" as well, after what is let for different periods. */
export function getPeriod(listing: Brief) {
  const isYearly =
    listing.rent_period === YEARLY && isOneOf(listing, APARTMENT_FOR_RENT, LOUNGE_FOR_RENT, ROOM_FOR_RENT);
  return isYearly ? `/ ${strings('yearly')}` : getShortPeriod(listing);
}

function roomsText(beds?: number | null) {
  if (beds === 1) return `1 ${strings('category_11')}`;
  if (beds === 5) return `5+${strings('category_11')}`;
  return strings(keyOf(roomCounts, beds));
}

/** The one line that sums a listing up on its card. */
export function getBrief(listing: Brief) {
  const { area, beds, type, livings, wc, apts, stores, street_width } = listing;
  const parts = [
    area && `${area} ${strings('m2')}`,
    roomsText(beds),
    strings(keyOf(uses, type)),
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

/** 1250000 is "1.3 M". */
export function getReadablePrice(value: number | null | undefined) {
  const price = value ?? 0;
  const unit = units.find(([size]) => price >= size);
  if (!unit) return String(price);
  const [size, name] = unit;
  // Counted in tenths: 1.15 * 10 need not be 11.5.
  return `${Math.round(price / (size / 10)) / 10} ${strings(name)}`;
}

interface Priced extends Brief {
  /** For the dates of a search. */
  range_price?: number | null;
}

/**
 * With the price of the payment plan that is searched for. What is not let on it, as in lists of
 * one's own, keeps its own price.
 */
export function pricedOnPlan<Rent extends Priced>(listing: Rent, billingPeriod: unknown): Rent {
  const { price_2_payments, price_4_payments, price_12_payments } = listing;
  if (billingPeriod === MONTHLY_PLAN && price_12_payments) {
    return { ...listing, price: Math.round(price_12_payments / 12), rent_period: MONTHLY };
  }
  // However often one pays, it is the sum of a year, and the price filter compares it.
  const sum = [undefined, price_2_payments, price_4_payments][Number(billingPeriod)];
  return sum ? { ...listing, price: sum, rent_period: YEARLY } : listing;
}

/** On a map, where only a rent that is not for a year names its period. */
export const getShortPrice = (listing: Priced) =>
  listing.range_price
    ? getReadablePrice(listing.range_price)
    : `${getReadablePrice(listing.price)} ${getShortPeriod(listing)}`.trim();

export interface ListingBadge {
  key: 'area' | 'beds' | 'type' | 'livings' | 'wc' | 'street_width';
  text: string;
  Icon: DetailIcon;
}

export function getListingIconsBrief(listing: Brief): ListingBadge[] {
  const { area, beds, livings, wc, street_width } = listing;
  const use = keyOf(uses, listing.type);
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

// In an Arabic line the sign would stand behind the number, but for the marks before it.
const withSign = (number: string) =>
  appConfig.lang === 'ar' ? number.replace(/^-/, '\u200f\u200e-') : number;

/** "1,250,000 SAR". */
export const inRiyals = (amount: string | number | null | undefined) =>
  `${withSign(numberWithCommas(amount ?? 0))} ${strings('sar')}`;

/** A price range in words. */
export function getPriceFromObject(range?: { gte?: number | null; lte?: number | null } | null) {
  const { gte, lte } = range ?? {};
  const riyals = strings('riyals');
  if (gte && lte) return `${numberWithCommas(gte)} - ${numberWithCommas(lte)} ${riyals}`;
  if (gte) return `${strings('price_min')} ${numberWithCommas(gte)} ${riyals}`;
  return lte ? `${strings('price_max')} ${numberWithCommas(lte)} ${riyals}` : '';
}
