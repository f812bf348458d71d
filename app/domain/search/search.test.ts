import { CATEGORIES_PLACEHOLDER } from '../categories/definitions';
import { buildDailyRentFilterQuery, buildFilterQuery, type SearchFilter } from './conditions';
import { getSearchFields, searchFields } from './fields';

const filter = (changes: Partial<SearchFilter>): SearchFilter => ({
  filters: {},
  listingDays: -1,
  listingTypes: null,
  keyword: '',
  ...changes,
});

const anyPrice = { gte: 1, lte: 1000000000000 };

test.each<[SearchFilter['filters'], object]>([
  [{}, {}],
  [{ beds: 2 }, { price: anyPrice, beds: { eq: 2 } }],
  [{ beds: null, pool: false, type: undefined }, {}],
  [{ price: [5000, null] }, { price: { gte: 5000 } }],
  [
    { price: [5000, null], beds: 0 },
    { price: { gte: 5000, lte: 1000000000000 }, beds: { gte: 0 } },
  ],
  [
    { beds: 0, price: [null, 7000] },
    { price: { lte: 7000 }, beds: { gte: 0 } },
  ],
  [{ price: [9000, 3000] }, { price: { gte: 3000, lte: 9000 } }],
  [
    { rent_period: 0, billing_period: 3, price_12_payments: [2000, 5000] },
    { price_12_payments: { gte: 24000, lte: 60000 }, rent_period: { eq: 3 } },
  ],
  [{ billing_period: 1 }, { price_2_payments: anyPrice }],
  [{ pool: true }, { price: anyPrice, pool: { eq: true } }],
  [{ area: [0, 500] }, { price: anyPrice, area: { lte: 500 } }],
  [{ area: [null, null] }, { price: anyPrice }],
  [
    { age: 3, beds: 40, unheard_of: 1 },
    { price: anyPrice, age: { lte: 3 } },
  ],
])('converts the filters %j to the conditions %j', (filters, where) => {
  expect(buildFilterQuery(filter({ filters }))).toEqual(where);
});

test('converts the age, source, and keyword to conditions', () => {
  jest.useFakeTimers({ now: 1700000000900 });
  const search = filter({ listingDays: 604800000, listingTypes: 'verified_owner', keyword: 'حديقة' });
  expect(buildFilterQuery(search)).toEqual({
    create_time: { gte: 1699395200 },
    verified_owner: { eq: 1 },
    keyword: 'حديقة',
  });
  jest.useRealTimers();
});

const stay = { availability: 1, bookingCheckInTimestamp: 100, bookingCheckOutTimestamp: 200 };
const dates = { availability: { eq: 1 }, day_date: { gte: 100, lte: 200 } };

test.each<[SearchFilter['dailyRentFilter'], object | undefined]>([
  [undefined, undefined],
  [{ availability: 1, bookingCheckInTimestamp: 100, price: [300, null] }, { availability: { eq: 1 } }],
  [stay, dates],
  [
    { ...stay, price: [300, null] },
    { ...dates, range_price: { gte: 300 } },
  ],
  [
    { ...stay, price: [0, null] },
    { ...dates, range_price: { gte: 0 } },
  ],
  [
    { ...stay, price: [800, 300] },
    { ...dates, range_price: { gte: 300, lte: 800 } },
  ],
])('converts the daily-rent filter %j to %j', (dailyRentFilter, query) => {
  expect(buildDailyRentFilterQuery({ dailyRentFilter })).toEqual(query);
});

test("returns the filters of a category in the category's order, without unknown ones", () => {
  const keys = (id: number, extraKeys?: string[]) =>
    getSearchFields(id, CATEGORIES_PLACEHOLDER, extraKeys).map(({ key }) => key);
  expect(keys(12)).toEqual(['meter_price', 'area', 'price']);
  expect(keys(12, ['billing_period', 'unheard_of'])).toEqual([
    'meter_price',
    'area',
    'price',
    'billing_period',
  ]);
  expect(keys(-1)).toEqual([]);
});

test('both languages have the same choices in the same order', () => {
  expect(searchFields).toHaveLength(41);
  for (const field of searchFields) {
    if (!('choices' in field)) continue;
    expect(field.choices.en.map(({ query }) => query)).toEqual(field.choices.ar.map(({ query }) => query));
  }
});
