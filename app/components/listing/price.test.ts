import { appConfig } from '@/app/core/config';
import { CATEGORIES_PLACEHOLDER, type ElasticListing } from '@/app/domain';
import { getDistanceText } from './distance';
import { formatListingPrice } from './price';

beforeAll(() => {
  appConfig.lang = 'en';
});

const apartment = CATEGORIES_PLACEHOLDER.find(({ id }) => id === 1);
const villa = CATEGORIES_PLACEHOLDER.find(({ id }) => id === 5);
const land = CATEGORIES_PLACEHOLDER.find(({ id }) => id === 2);
const daily = { daily_rentable: 1, range_price: 900, original_range_price: 1000 };

test.each([
  ['one payment a year', { price: 30000 }, apartment, undefined, '30,000 SAR / Yearly', undefined],
  ['monthly rent', { price: 3450, rent_period: 2 }, apartment, 0, '3,450 SAR / Monthly', undefined],
  ['two payments', { price_2_payments: 31500 }, apartment, 1, '31,500 SAR / Yearly', undefined],
  ['four payments', { price_4_payments: 32000 }, apartment, 2, '32,000 SAR / Yearly', undefined],
  [
    'a payment plan that the listing does not offer',
    { price: 30000 },
    apartment,
    1,
    '30,000 SAR / Yearly',
    undefined,
  ],
  ['monthly rent of a villa', { price: 9100, rent_period: 2 }, villa, 0, '9,100 SAR / Monthly', undefined],
  ['yearly rent of a villa', { price: 95000, rent_period: 3 }, villa, 0, '95,000 SAR', undefined],
  ['monthly payments, rounded', { price_12_payments: 30006 }, apartment, 3, '2,501 SAR / Monthly', undefined],
  ['no payment prices in the category', { price: 1250000 }, land, 2, '1,250,000 SAR', undefined],
  ['daily rent with a discount', daily, undefined, 0, '900 SAR', '1,000 SAR'],
  [
    'daily rent without a discount',
    { ...daily, original_range_price: 900 },
    undefined,
    0,
    '900 SAR',
    undefined,
  ],
  [
    'daily rent without dates',
    { daily_rentable: 1, extended_details: { minimum_booking_days: 30 } },
    undefined,
    0,
    'Monthly',
    undefined,
  ],
  ['unpublished', { ...daily, published: 0 }, apartment, 0, 'Marketing Req', undefined],
])('a listing shows the right price: %s', (_, fields, category, period, text, before) => {
  const listing = { published: 1, ...fields } as ElasticListing;
  expect(formatListingPrice(listing, category, period)).toEqual({ text, before });
});

// A thousandth of a degree is about 111 meters.
test.each([
  [0.009, '(1000 m)'],
  [0.0091, '(1.01 km)'],
  [0.2, undefined],
])('the distance is formatted for a listing that is %s degrees away', (lat, text) => {
  expect(getDistanceText({ lat, lng: 0 }, { latitude: 0, longitude: 0 })).toBe(text);
});
