import {
  dateToUtc,
  findOptionIndex,
  findValueIndex,
  formatUtcToDate,
  getDaysInHijriMonth,
  getOptionValue,
  getOptionValues,
  normalizeOptions,
  shouldShowError,
} from '.';

const options = [
  { label: 'any', value: 0 },
  { label: 'one', value: 1 },
  { label: 'two', value: 2 },
];

test('the error look follows the message unless the flag decides', () => {
  expect(shouldShowError({ errorMessage: '', showErrorMessage: true })).toBe(true);
  expect(shouldShowError({ errorMessage: 'wrong', showErrorMessage: false })).toBe(false);
  expect(shouldShowError({ errorMessage: 'wrong' })).toBe(true);
  expect(shouldShowError({ errorMessage: '' })).toBe(false);
});

test('options are found by value, 0 included, and taken by a clamped index', () => {
  expect(findValueIndex(0, options)).toBe(0);
  expect(findValueIndex(null, options)).toBe(-1);
  expect(findOptionIndex(undefined, options)).toBe(0);
  expect(findOptionIndex('missing', options)).toBe(-1);
  expect(getOptionValue(-1, options)).toBe(options[0]);
  expect(getOptionValue(7, options)).toBe(options[2]);
  expect(getOptionValue(0, [])).toBeUndefined();
  expect(getOptionValues([2, 0, 2, 5], options)).toEqual([options[2], options[0]]);
  expect(normalizeOptions(['a'])).toEqual([{ label: 'a', value: 'a' }]);
});

test.each([
  [12, 'AM', 0],
  [12, 'PM', 12],
  [3, 'PM', 15],
] as const)('%i %s is %i o’clock UTC', (hour, meridiem, utcHour) => {
  const instant = dateToUtc(2024, 0, 31, 'gregorian', hour, 30, meridiem);
  expect(instant).toBe(Date.UTC(2024, 0, 31, utcHour, 30));
  expect(formatUtcToDate(instant)).toEqual({
    year: 2024,
    month: 0,
    date: 31,
    hour,
    minute: 30,
    ampm: meridiem,
  });
});

// First days of months as the Umm al-Qura calendar has them.
test.each([
  [1350, 0, '1931-05-19'],
  [1400, 0, '1979-11-21'],
  [1445, 8, '2024-03-11'],
  [1446, 8, '2025-03-01'],
])('the first of Hijri month %i/%i is %s', (year, month, day) => {
  const instant = Date.parse(day);
  expect(dateToUtc(year, month, 1, 'hijri')).toBe(instant);
  expect(formatUtcToDate(instant, 'hijri')).toMatchObject({ year, month, date: 1 });
  const next = instant + getDaysInHijriMonth(year, month) * 86_400_000;
  expect(formatUtcToDate(next, 'hijri')).toMatchObject({ month: month + 1, date: 1 });
});
