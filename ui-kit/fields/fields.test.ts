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

test('shouldShowError returns showErrorMessage if set, otherwise whether there is a message', () => {
  expect(shouldShowError({ errorMessage: '', showErrorMessage: true })).toBe(true);
  expect(shouldShowError({ errorMessage: 'wrong', showErrorMessage: false })).toBe(false);
  expect(shouldShowError({ errorMessage: 'wrong' })).toBe(true);
  expect(shouldShowError({ errorMessage: '' })).toBe(false);
});

test('options are found by value, including 0, and an index out of range returns the nearest option', () => {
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
] as const)('%i:30 %s is converted to %i:30 UTC and back', (hour, meridiem, utcHour) => {
  const timestamp = dateToUtc(2024, 0, 31, 'gregorian', hour, 30, meridiem);
  expect(timestamp).toBe(Date.UTC(2024, 0, 31, utcHour, 30));
  expect(formatUtcToDate(timestamp)).toEqual({
    year: 2024,
    month: 0,
    date: 31,
    hour,
    minute: 30,
    ampm: meridiem,
  });
});

// First days of Hijri months, according to the Umm al-Qura calendar.
test.each([
  [1350, 0, '1931-05-19'],
  [1400, 0, '1979-11-21'],
  [1445, 8, '2024-03-11'],
  [1446, 8, '2025-03-01'],
])('the first day of Hijri year %i, month index %i, is %s', (year, month, day) => {
  const timestamp = Date.parse(day);
  expect(dateToUtc(year, month, 1, 'hijri')).toBe(timestamp);
  expect(formatUtcToDate(timestamp, 'hijri')).toMatchObject({ year, month, date: 1 });
  const next = timestamp + getDaysInHijriMonth(year, month) * 86_400_000;
  expect(formatUtcToDate(next, 'hijri')).toMatchObject({ month: month + 1, date: 1 });
});
