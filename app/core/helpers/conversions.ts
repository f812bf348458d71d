import { plainNumber } from '@/ui-kit';

export const noop = () => null;

export const convertPointsToSar = (points?: number | null) => (points ?? 0) / 100;
/** Whole hundredths: wallet points, and the halalas that cards are charged in. */
export const convertSarToPoints = (riyals: number) => Math.round(riyals * 100);
export const toPercentage = (rating: number) => (rating / 5) * 100;

export const dayInMilliseconds = 86400000;
export const unixTimestampToDate = (seconds: number) => new Date(seconds * 1000);

export const isDailyRentCategories = (categoryId: number) => categoryId > 100;

export function getRentablePeriodBracket(days: number) {
  if (days < 7) return 'daily2';
  return days < 28 ? 'weekly2' : 'monthly2';
}

const FIVE_MINUTES = 300000;

export function isListingRecentlyCreatedOrUpdated(listing: {
  create_time?: number | null;
  last_update?: number | null;
}) {
  const { create_time, last_update } = listing;
  if (!create_time || !last_update) return false;
  return [create_time, last_update].some((seconds) => Date.now() - seconds * 1000 < FIVE_MINUTES);
}

export function formatPhoneDisplay(phone: string | number) {
  const characters = [...String(phone)];
  const pattern = characters.length < 10 ? '0### ### ###' : '0### ### ## ##';
  return pattern.replace(/#/g, () => characters.shift() ?? '');
}

export const extractVerificationNumber = (text: string) => text.match(/\d+/)?.[0];

export function isEmpty(value: unknown) {
  if (!value) return true;
  if (typeof value === 'string') return !value.trim();
  return typeof value === 'object' && Object.keys(value).length === 0;
}

export function buildBookableProjectsFilterQuery(filter: {
  bookableProjectsFilter?: { developer_id?: number };
}) {
  const developer_id = filter.bookableProjectsFilter?.developer_id;
  return developer_id ? { developer_id } : {};
}

const priceFields: Record<number, string> = {
  1: 'price_2_payments',
  2: 'price_4_payments',
  3: 'price_12_payments',
};

export const billingPeriodToFieldKey = (period?: number | null) => priceFields[period ?? 0] ?? 'price';

/**
 * "a.b.c" as one number that grows with the version, of "v3.1.63-1" too. What is no version counts
 * as the oldest.
 */
export function getVersionCode(version: string) {
  const [, major = 0, minor = 0, patch = 0] = version.match(/(\d+)\.(\d+)(?:\.(\d+))?/) ?? [];
  return Number(major) * 10000 + Number(minor) * 100 + Number(patch);
}

// As amounts are written, and pasted.
const groupsOfThree = /^\d{1,3}([,،]\d{3})+(?=$|\.)/;

/** What was typed into a field for numbers, for check and sending alike. Nothing for what is no number. */
export function readNumber(text: string) {
  const digits = plainNumber(text).replace(groupsOfThree, (groups) => groups.replace(/\D/g, ''));
  const number = Number(digits || Number.NaN);
  return Number.isFinite(number) ? number : undefined;
}

/** A listing's number as it is written and shared: "5203869", "#5203869", "5,203,869". */
export function readListingNumber(text: string) {
  const number = readNumber(text.replace('#', '')) ?? 0;
  return Number.isInteger(number) && number > 0 ? number : undefined;
}
