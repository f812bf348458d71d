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
  /** 0 to 11. */
  month: number;
  date: number;
  /** 1 to 12, on the 12-hour clock. */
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

export function formatUtcToDate(timestamp: number, calendar?: CalendarName): DateParts {
  const time = new Date(timestamp);
  const hours = time.getUTCHours();
  const day = new CalendarDate(time.getUTCFullYear(), time.getUTCMonth() + 1, time.getUTCDate());
  const calendarDate = calendar === 'hijri' ? toCalendar(day, hijri) : day;
  return {
    year: calendarDate.year,
    month: calendarDate.month - 1,
    date: calendarDate.day,
    hour: hours % 12 || 12,
    minute: time.getUTCMinutes(),
    ampm: hours < 12 ? 'AM' : 'PM',
  };
}

export function getDaysInHijriMonth(year: number, monthIndex: number): number {
  return hijri.getDaysInMonth(new CalendarDate(hijri, year, monthIndex + 1, 1)) || 30;
}
