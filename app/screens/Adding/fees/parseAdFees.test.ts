import { parseAdFees } from './parseAdFees';

const fee = { value: 99, description: { ar: { title: 'إيجار' } } };

test.each([
  [
    { fees: [fee], notes: { ar: ['مرة واحدة'] } },
    { fees: [{ value: 99, title: 'إيجار' }], notes: ['مرة واحدة'] },
  ],
  [{ fees: [{ value: 5 }, { value: null }] }, { fees: [{ value: 5, title: '' }], notes: [] }],
  [{ notes: {} }, null],
  [null, null],
])('parses %j as %j', (agreement, read) => {
  expect(parseAdFees(JSON.stringify(agreement), 'ar')).toEqual(read);
});

test('returns null if the text is not JSON', () => {
  expect(parseAdFees('soon', 'ar')).toBeNull();
  expect(parseAdFees(null, 'ar')).toBeNull();
});
