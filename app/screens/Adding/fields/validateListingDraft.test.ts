import { appConfig } from '@/app/core/config';
import { firstPageFields, secondPageFields } from '@/app/domain';
import { draftReducer, emptyNewListing } from '@/app/state';
import { calculateLinkedPrices } from './calculateLinkedPrices';
import { validateListingDraft } from './validateListingDraft';

const empty = draftReducer(undefined, emptyNewListing());
const rent = { area: '120', price: '30000', rent_period: 3 };
const visibleFields = [...firstPageFields, ...secondPageFields].filter(({ id }) =>
  ['street_direction', 'area', 'price'].includes(id),
);

beforeAll(() => {
  appConfig.lang = 'en';
});

function messages(values: object, category = 1) {
  const errors = validateListingDraft(
    { ...empty, street_direction: 1, ...rent, ...values },
    visibleFields,
    category,
  );
  return Object.fromEntries(Object.entries(errors).map(([key, { message, page }]) => [key, [page, message]]));
}

it.each([
  ['the minimum price', { price: '50' }, {}],
  ['a price below the minimum', { price: '40' }, { price: [2, 'must be greater than 49'] }],
  ['0 as a price', { price: '0' }, { price: [2, 'Please enter price'] }],
  ['no area', { area: '' }, { area: [2, 'Please enter area'] }],
  [
    'no direction',
    { street_direction: 0 },
    { street_direction: [1, 'Please select a correct street direction'] },
  ],
  [
    'a commission without its amount',
    { haveCommission: true, commission_type: 'flat', commission_amount: '' },
    { commission_amount: [2, 'Please enter commission value'] },
  ],
  [
    'monthly payments alone',
    { haveInstallments: true, price_12_payments: 40000, price_2_payments: 30000 },
    {
      price_12_payments: [2, 'You have to enable 2 payments and 4 payments to enable monthly payment option'],
    },
  ],
  [
    'four payments for less than two',
    { haveInstallments: true, price_2_payments: 32000, price_4_payments: 31000 },
    {
      price_4_payments: [2, "Total yearly rent for 4 payments option can't be less than 2 payments option"],
    },
  ],
  [
    'installments that are hidden because the rent is monthly',
    { rent_period: 2, haveInstallments: true, price_2_payments: 1 },
    {},
  ],
])('returns the errors for %s', (_, values, errors) => expect(messages(values)).toEqual(errors));

it.each([
  ['price', { area: '100', meter_price: '1500' }, '200000', { price: '200000', meter_price: 2000 }],
  ['meter_price', { area: '120' }, '1500', { meter_price: '1500', price: 180000 }],
  ['meter_price', { area: '120.5' }, '1333', { meter_price: '1333', price: 160627 }],
  ['area', { meter_price: 2000 }, '150', { area: '150', price: 300000 }],
  ['price', { area: '3', meter_price: '1' }, '1000', { price: '1000', meter_price: 333 }],
  ['price', { area: '600', meter_price: 1433 }, '86', { price: '86', meter_price: 1 }],
  ['price', { meter_price: '1500' }, '30000', { price: '30000' }],
  ['area', { price: '30000' }, '120', { area: '120' }],
  ['meter_price', { area: '120', price: '30000' }, '', { meter_price: '' }],
] as const)('updates the linked values when %s changes, with %j', (key, values, text, changes) =>
  expect(calculateLinkedPrices({ ...empty, ...values }, key, text)).toEqual(changes),
);
