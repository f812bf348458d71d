import {
  CalendarDate,
  GregorianCalendar,
  IslamicUmalquraCalendar,
  toCalendar,
} from '@internationalized/date';

export type CalendarName = 'gregorian' | 'hijri';
export type Meridiem = 'AM' | 'PM';

export interface DateParts {
  year: number;
  /** From 0. */
  month: number;
  date: number;
  /** On the 12-hour clock, 1 to 12. */
  hour: number;
  minute: number;
  ampm: Meridiem;
}

const hijri = new IslamicUmalquraCalendar();
const gregorian = new GregorianCalendar();

export function dateToUtc(
  year: number,
  monthIndex: number,
  day: number,
  calendar?: CalendarName,
  hour = 0,
  minute = 0,
  meridiem: Meridiem = 'AM',
): number {
  if (calendar === 'hijri') {
    const date = toCalendar(new CalendarDate(hijri, year, monthIndex + 1, day), gregorian);
    return Date.UTC(date.year, date.month - 1, date.day);
  }
  return Date.UTC(year, monthIndex, day, (hour % 12) + (meridiem === 'AM' ? 0 : 12), minute);
}

export function formatUtcToDate(instant: number, calendar?: CalendarName): DateParts {
  const time = new Date(instant);
  const hours = time.getUTCHours();
  const day = new CalendarDate(time.getUTCFullYear(), time.getUTCMonth() + 1, time.getUTCDate());
  const shown = calendar === 'hijri' ? toCalendar(day, hijri) : day;
  return {
    year: shown.year,
    month: shown.month - 1,
    date: shown.day,
    hour: hours % 12 || 12,
    minute: time.getUTCMinutes(),
    ampm: hours < 12 ? 'AM' : 'PM',
  };
}

export function getDaysInHijriMonth(year: number, monthIndex: number): number {
  return hijri.getDaysInMonth(new CalendarDate(hijri, year, monthIndex + 1, 1)) || 30;
}
