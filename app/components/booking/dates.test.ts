import { appConfig } from '@/app/core/config';
import { colors } from '@/ui-kit';
import {
  blockDateRange,
  calculateNonVat,
  calculateVat,
  formatBookingDateRange,
  formatReservedDates,
  formatToDateData,
} from './dates';

jest.mock('@/ui-kit', () => ({
  ...jest.requireActual('@/ui-kit/theme'),
  ...jest.requireActual('@/ui-kit/calendar'),
}));

const at = (day: string) => Date.parse(day);
const range = (...args: [string?, string?, string[]?, string[]?]) =>
  blockDateRange(colors.BLUE_04, colors.WHITE, ...args);
const days = (marks = {}) => Object.keys(marks).sort();

test('a timestamp is converted to its date in UTC', () => {
  expect(formatToDateData(at('2023-12-31T22:00Z'))).toEqual({
    year: 2023,
    month: 12,
    day: 31,
    timestamp: at('2023-12-31T22:00Z'),
    dateString: '2023-12-31',
  });
});

test.each([
  ['2024-03-05', '2024-03-08', '5 - 8 March', '5 - 8 مارس'],
  ['2024-03-30', '2024-04-02', '30 March - 2 April', '30 مارس - 2 ابريل'],
  ['2024-03-05', '2025-03-08', '5 March - 8 March', '5 مارس - 8 مارس'],
])('a stay from %s to %s is formatted as "%s"', (from, to, english, arabic) => {
  appConfig.lang = 'en';
  expect(formatBookingDateRange(at(from), at(to))).toBe(english);
  appConfig.lang = 'ar';
  expect(formatBookingDateRange(at(from), at(to))).toBe(arabic);
});

test('a stay marks each of its days, even if it continues in the next month', () => {
  const { ranges, unavailable } = range('2024-02-28', '2024-03-01');
  expect(unavailable).toBe(false);
  expect(days(ranges)).toEqual(['2024-02-28', '2024-02-29', '2024-03-01']);
  expect(ranges).toMatchObject({
    '2024-02-28': { startingDay: true, endingDay: false },
    '2024-02-29': { startingDay: false, endingDay: false },
    '2024-03-01': { endingDay: true },
  });
  expect(range('2024-02-28').ranges).toMatchObject({ '2024-02-28': { startingDay: true, endingDay: true } });
  expect(range()).toEqual({});
});

test('a stay is unavailable if a day before check-out is booked, but not if the check-out day is booked', () => {
  const broken = range('2024-03-05', '2024-03-08', ['2024-03-07']);
  expect([broken.unavailable, days(broken.ranges)]).toEqual([true, ['2024-03-05']]);
  const whole = range('2024-03-05', '2024-03-08', ['2024-03-08'], ['2024-03-06']);
  expect([whole.unavailable, days(whole.ranges).length]).toEqual([false, 4]);
  expect(whole.ranges?.['2024-03-06']?.customStyles.container.backgroundColor).toBe(colors.GRAY_01);
  expect(whole.ranges?.['2024-03-07']?.customStyles.container.backgroundColor).toBe(colors.BLUE_04);
});

test('days reserved by the owner are separated from days reserved by guests', () => {
  const reserved = formatReservedDates([
    { reserved_date: at('2024-03-05'), is_reserved_by_owner: true },
    { reserved_date: at('2024-03-06') },
  ]);
  expect(days(reserved.reservedByOwner)).toEqual(['2024-03-05']);
  expect(days(reserved.reservedBySystem)).toEqual(['2024-03-06']);
  expect(reserved.timestamps).toEqual([at('2024-03-05'), at('2024-03-06')]);
});

test('prices with and without VAT are rounded to whole riyals', () => {
  expect([calculateVat(100, 0.15), calculateVat(10, 0.15)]).toEqual([115, 12]);
  expect([calculateNonVat(115, 0.15), calculateNonVat(100, 0.15)]).toEqual([100, 87]);
});
