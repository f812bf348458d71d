import { type DailyRentRow, inRiyals } from '@/app/domain';
import { countDays, localDate, strings } from '@/app/texts';

export function writeHour(value: string | number | null) {
  const hour = Number.parseInt(String(value), 10) % 24;
  return Number.isNaN(hour) ? '' : localDate(new Date(2000, 0, 1, hour)).format('hh:mm a');
}

/** A rule of a unit in words. */
export function writeRule({ field, value }: DailyRentRow) {
  switch (field) {
    case 'check_in_hour':
    case 'check_out_hour':
    case 'last_time_to_book':
      return writeHour(value);
    case 'minimum_booking_days':
      return countDays(Number(value));
    case 'daily_renting_grace_period':
      if (Number(value) === 0) return strings('non_refundable');
      return strings('grace_period_days', { days: countDays(Number(value)).toLowerCase() });
    case 'insurance':
      return inRiyals(value);
    default:
      return String(value);
  }
}

export const isRuleShown = ({ field, value }: DailyRentRow) =>
  value !== undefined && (value !== null || field === 'insurance');
