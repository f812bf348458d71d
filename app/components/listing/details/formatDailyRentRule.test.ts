import { appConfig } from '@/app/core/config';
import type { DailyRentRow } from '@/app/domain';
import { formatDailyRentRule, shouldShowDailyRentRule } from './formatDailyRentRule';

const rule = (field: DailyRentRow['field'], value: DailyRentRow['value']): DailyRentRow => ({
  field,
  label: '',
  value,
});

test.each([
  ['check_in_hour', '15', '03:00 pm'],
  ['check_out_hour', '25', '01:00 am'],
  ['check_in_hour', 'noon', ''],
  ['minimum_booking_days', 2, '2 days'],
  ['daily_renting_grace_period', '0', 'Nonrefundable'],
  ['daily_renting_grace_period', '2', 'Until 2 days before check-in'],
  ['insurance', null, '0 SAR'],
] as const)('%s with the value %p is formatted as "%s"', (field, value, text) => {
  appConfig.lang = 'en';
  expect(formatDailyRentRule(rule(field, value)).toLowerCase()).toBe(text.toLowerCase());
});

test.each([
  [1, 'يوم واحد'],
  [2, 'يومين'],
  [3, '3 أيام'],
  [14, '14 يومًا'],
])('%i days have the right plural in Arabic', (days, text) => {
  appConfig.lang = 'ar';
  expect(formatDailyRentRule(rule('minimum_booking_days', days))).toBe(text);
});

test('rules without a value are hidden, except for the insurance', () => {
  expect(shouldShowDailyRentRule(rule('check_in_hour', null))).toBe(false);
  expect(shouldShowDailyRentRule(rule('insurance', null))).toBe(true);
});
