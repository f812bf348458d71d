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
