import { hoursInDay } from '@/app/core/helpers';
import type { DailyRentRow } from '@/app/domain';
import { strings } from '@/app/texts';

/** A rule of a unit in words. */
export function writeRule({ field, value }: DailyRentRow) {
  switch (field) {
    case 'check_in_hour':
    case 'check_out_hour':
    case 'last_time_to_book': {
      const hour = Number.parseInt(String(value), 10) % 24;
      return hoursInDay.find((entry) => entry.value === hour)?.label ?? '';
    }
    case 'minimum_booking_days':
      return `${value} ${strings('days')}`;
    case 'daily_renting_grace_period':
      return Number(value) === 0 ? strings('non_refundable') : strings('grace_period_days', { days: value });
    case 'insurance':
      return `${value ?? 0} ${strings('sar')}`;
    default:
      return String(value);
  }
}

export const isRuleShown = ({ field, value }: DailyRentRow) =>
  value !== undefined && (value !== null || field === 'insurance');
