import { type DailyRentRow, formatRiyals } from '@/app/domain';
import { formatDayCount, localDate, strings } from '@/app/texts';

export function formatHour(value: string | number | null) {
  const hour = Number.parseInt(String(value), 10) % 24;
  return Number.isNaN(hour) ? '' : localDate(new Date(2000, 0, 1, hour)).format('hh:mm a');
}

/** Formats a rule of a daily rental as text, for example the check-in time. */
export function formatDailyRentRule({ field, value }: DailyRentRow) {
  switch (field) {
    case 'check_in_hour':
    case 'check_out_hour':
    case 'last_time_to_book':
      return formatHour(value);
    case 'minimum_booking_days':
      return formatDayCount(Number(value));
    case 'daily_renting_grace_period':
      if (Number(value) === 0) return strings('non_refundable');
      return strings('grace_period_days', { days: formatDayCount(Number(value)).toLowerCase() });
    case 'insurance':
      return formatRiyals(value);
    default:
      return String(value);
  }
}

export const shouldShowDailyRentRule = ({ field, value }: DailyRentRow) =>
  value !== undefined && (value !== null || field === 'insurance');
