import { CATEGORIES_PLACEHOLDER } from '../categories/definitions';
import { validateAreaRange, validatePriceRange } from './bounds';
import {
  extendedPageFields,
  fields,
  firstPageFields,
  getMissingDefaults,
  type ListingField,
  secondPageFields,
} from './fields';
import { formatListingInput } from './listingInput';

const getShownIds = (page: ListingField[], categoryId: number) => {
  const category = CATEGORIES_PLACEHOLDER.find(({ id }) => id === categoryId);
  return page.filter(({ id }) => category?.fields.includes(id)).map(({ id }) => id);
};

test('the form pages show the fields of a category in the order of the form', () => {
  expect([fields, firstPageFields, secondPageFields, extendedPageFields].map(({ length }) => length)).toEqual(
    [104, 42, 8, 54],
  );
  expect(getShownIds(firstPageFields, 2)).toEqual([
    'street_direction',
    'type',
    'street_width',
    'water_availability',
    'electrical_availability',
    'drainage_availability',
  ]);
  expect(getShownIds(secondPageFields, 2)).toEqual(['area', 'price', 'meter_price', 'content']);
});

test.each([
  ['fl', 20, '20+'],
  ['age', -1, 'unknown'],
  ['age', 35, '35+'],
  ['apts', 30, '30+'],
  ['rent_period', 3, 'Yearly'],
])('the field %s stores %d for the label "%s"', (id, stored, label) => {
  const values = fields.find((field) => field.id === id)?.values;
  expect(values?.en[stored - values.startingValue]).toBe(label);
});

test('returns defaults only for values that are undefined in the draft', () => {
  const draft = { family: 0, ketchen: false, content: '', type: null, beds: undefined };
  const rows = fields.filter(({ id }) =>
    ['family', 'ketchen', 'content', 'type', 'beds', 'wc', 'project_name'].includes(id),
  );
  expect(getMissingDefaults(draft, rows)).toEqual({ beds: 1, wc: 1 });
});

test('sends the types that the server expects, without values that only the form needs', () => {
  const draft = {
    rooms: 3,
    pool: true,
    lift: false,
    area: '450',
    price: '',
    wc: '2.9',
    commission_percentage: 2.5,
    rent_period: undefined,
    region: { latitude: 1 },
    agreeToTerms: true,
  };
  const before = structuredClone(draft);
  expect(formatListingInput(draft)).toEqual({
    rooms: 3,
    pool: 1,
    lift: 0,
    area: 450,
    price: null,
    wc: 2,
    commission_percentage: 2.5,
  });
  expect(draft).toEqual(before);
});

test.each([
  [validatePriceRange, 49, 1, { comparison: -1, min: 50, max: 500000 }],
  [validatePriceRange, 50, 1, { comparison: 0, min: 50, max: 500000 }],
  [validatePriceRange, 500001, 1, { comparison: 1, min: 50, max: 500000 }],
  [validatePriceRange, 99, 101, { comparison: -1, min: 100, max: 100000000 }],
  [validateAreaRange, 1001, 6, { comparison: 1, min: 20, max: 1000 }],
  [validateAreaRange, 0, 3, { comparison: -1, min: 50, max: 15000 }],
])('%p checks the value %d in category %d', (validate, value, category, result) => {
  expect(validate(value, category)).toEqual(result);
});
