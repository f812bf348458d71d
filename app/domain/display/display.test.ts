import { appConfig } from '@/app/core/config';
import { getBrief, getListingIconsBrief, getPeriod, getPriceFromObject, getReadablePrice } from './briefs';
import { getListingDetails } from './details';
import { formatExtendedDetails, insertExtendedAreaDetails, isListingFromProject } from './extendedDetails';

jest.mock('@/platform/analytics', () => ({ analytics: {} }));

beforeEach(() => {
  appConfig.lang = 'en';
});

const villa = { category: 3, area: 300, beds: 5, type: 1, price: 1250000 };

test('summarizes a listing in both languages', () => {
  expect([getBrief(villa), getReadablePrice(villa.price)]).toEqual(['300 m2, 5+Room, Residential', '1.3 M']);
  appConfig.lang = 'ar';
  expect([getBrief(villa), getReadablePrice(villa.price)]).toEqual(['300 م², 5+غرفة, سكني', '1.3 مليون']);
});

test.each([
  [{ category: 3, beds: 6 }, ''],
  [{ category: 7, apts: 4, stores: 2, street_width: 20 }, '4 Apartment, 2 Stores'],
  [{ category: 10, tent: 1, fb: 1, vb: 1 }, 'Tent, Playground'],
  [{ category: 2, street_width: 20, apts: 4 }, '20 m Street width'],
])('summarizes %j as "%s"', (listing, brief) => {
  expect(getBrief(listing)).toBe(brief);
});

test.each([
  [950, '950'],
  [1000, '1 K'],
  [1050, '1.1 K'],
  [1150, '1.2 K'],
  [1500, '1.5 K'],
  [999950, '1000 K'],
  [2500000000, '2.5 B'],
])('shortens the price %d to %s', (price, text) => {
  expect(getReadablePrice(price)).toBe(text);
});

test.each([
  [{ gte: 500000 }, 'Min Price 500,000 Riyals'],
  [{ lte: 900000 }, 'Max Price 900,000 Riyals'],
  [{ gte: 1000, lte: 2000 }, '1,000 - 2,000 Riyals'],
  [{}, ''],
  [undefined, ''],
])('formats the price range %j', (range, text) => {
  expect(getPriceFromObject(range)).toBe(text);
});

test.each([
  [1, 2, '/ Monthly'],
  [1, 3, '/ Yearly'],
  [5, 2, '/ Monthly'],
  [5, 3, ''],
])('returns the period of category %i with rent_period %i as "%s"', (category, rent_period, period) => {
  expect(getPeriod({ category, rent_period })).toBe(period);
});

test('returns the badges in a fixed order', () => {
  const badges = getListingIconsBrief({ ...villa, category: 2, street_width: 15, wc: 3 });
  expect(badges.map(({ key, text }) => `${key}: ${text}`)).toEqual([
    'area: 300 m2',
    'beds: 5+',
    'type: Residential',
    'wc: 3',
    'street_width: 15 m',
  ]);
});

type Details = Parameters<typeof getListingDetails>;
test.each<[Details[0], string, Details[1], string | undefined]>([
  [{ age: 0 }, 'age', 'ar', 'جديد'],
  [{}, 'age', 'en', 'New'],
  [{ age: -1 }, 'age', 'en', undefined],
  [{ age: 7 }, 'age', 'ar', ' 7 سنة'],
  [{ family: 0 }, 'family', 'en', 'Singles'],
  [{ type: 0 }, 'type', 'en', undefined],
  [{ street_direction: 9 }, 'street_direction', 'en', '3 Streets'],
  [{ fl: 2 }, 'fl', 'en', 'Upper Ground'],
  [{ fl: 3 }, 'fl', 'en', '3'],
  [{ pool: 1 }, 'pool', 'en', 'true'],
  [{ pool: 0 }, 'pool', 'en', undefined],
  [{ area: 120 }, 'area', 'en', '120'],
  [{ meter_price: 3000 }, 'meter_price', 'en', '3,000 Riyal'],
  [{ rent_period: 3 }, 'rent_period', 'en', undefined],
])('the details of %j show the field %s in the language "%s" as %p', (listing, key, lang, value) => {
  const { areaFields, otherFields } = getListingDetails(listing, lang, [key]);
  expect([...areaFields, ...otherFields].find(({ field }) => field === key)?.value).toBe(value);
});

test('returns only the rows of the category, with areas in a fixed order', () => {
  const listing = { area: 120, width: 10, length: 12, meter_price: 9, beds: 2, wc: 1 };
  const { areaFields, otherFields } = getListingDetails(listing, 'en', ['wc', 'meter_price', 'area', 'beds']);
  expect(areaFields.map(({ field }) => field)).toEqual(['area', 'meter_price']);
  expect(otherFields.map(({ field }) => field)).toEqual(['wc', 'beds']);
});

test('splits extended details into areas, daily rent, and others', () => {
  const details = { internal_area: 250, balcony: 1, ac_type: 'split', wifi: 0, check_in_hour: null, oven: 1 };
  const config = [{ id: 'balcony' as const, name: { ar: 'بلكونة', en: 'Balcony' } }];
  const rows = formatExtendedDetails(details, config, ['internal_area', 'balcony', 'wifi', 'ac_type']);
  expect(rows.extendedArea).toEqual([{ field: 'internal_area', label: '', value: 250 }]);
  expect(rows.extendedOther).toEqual([
    { field: 'balcony', label: 'Balcony', value: 1 },
    { field: 'ac_type', label: '', value: 'Split' },
  ]);
  expect(rows.dailyRentFields).toEqual([
    { field: 'check_in_hour', label: 'Arrival Time', value: null, Icon: expect.anything() },
  ]);
});

test.each([
  [
    ['area', 'length', 'meter_price'],
    ['area', 'length', 'extra', 'meter_price'],
  ],
  [
    ['area', 'meter_price'],
    ['area', 'extra', 'meter_price'],
  ],
  [['meter_price'], ['extra', 'meter_price']],
])('inserts extra areas into the rows %j', (fields, result) => {
  const rows = insertExtendedAreaDetails(
    fields.map((field) => ({ field })),
    [{ field: 'extra' }],
  );
  expect(rows.map(({ field }) => field)).toEqual(result);
});

test('recognizes a unit of a project', () => {
  expect(isListingFromProject({ bookable_unit: 1, project_id: 7 })).toBe(true);
  expect(isListingFromProject({ bookable_unit: 1, project_id: 0 })).toBe(false);
});
