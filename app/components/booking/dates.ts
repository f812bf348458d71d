import { appConfig } from '@/app/core/config';
import { dayInMilliseconds } from '@/app/core/helpers';
import { strings, utc } from '@/app/texts';
import {
  type CalendarDay,
  calendarArabicLocal,
  calendarEnglishLocal,
  colors,
  rounded,
  transparentColor,
} from '@/ui-kit';

export const calendarDateFormat = 'YYYY-MM-DD';
const MONTHS_AHEAD = 3;

export interface DayMark {
  startingDay?: boolean;
  endingDay?: boolean;
  selected?: boolean;
  note?: string;
  customStyles: ReturnType<typeof generateCustomStyle>;
}
export type DayMarks = Record<string, DayMark>;

/** Formats a timestamp as "YYYY-MM-DD" in UTC, independent of the device's time zone. */
export const formatToCalendarDate = (timestamp: number) => utc(timestamp).format(calendarDateFormat);

/** Returns the first day (today) and the last day of the booking calendar. */
export const getBookableDateRange = (today: number) => ({
  minDate: formatToCalendarDate(today),
  maxDate: utc(today).add(MONTHS_AHEAD, 'month').format(calendarDateFormat),
});

/** Formats a check-in or check-out date for display. */
export const formatStayDate = (timestamp?: number | null) =>
  timestamp ? utc(timestamp).format('YYYY/MM/DD') : '---';

export function formatToDateData(timestamp: number): CalendarDay {
  const date = utc(timestamp);
  return {
    year: date.year(),
    month: date.month() + 1,
    day: date.date(),
    timestamp,
    dateString: date.format(calendarDateFormat),
  };
}

export function formatBookingDateRange(checkIn: number, checkOut: number) {
  const [from, to] = [formatToDateData(checkIn), formatToDateData(checkOut)];
  const { monthNames } = appConfig.lang === 'ar' ? calendarArabicLocal : calendarEnglishLocal;
  const nameOf = ({ month }: CalendarDay) => monthNames[month - 1];
  if (from.month === to.month && from.year === to.year) return `${from.day} - ${to.day} ${nameOf(from)}`;
  return `${from.day} ${nameOf(from)} - ${to.day} ${nameOf(to)}`;
}

export const generateCustomStyle = (
  backgroundColor: string,
  color: string,
  borderColor: string,
  isGrayedOut = false,
) => ({
  container: {
    backgroundColor: isGrayedOut ? colors.GRAY_01 : backgroundColor,
    ...rounded.xs,
    borderColor,
    borderWidth: 1,
  },
  text: { color: isGrayedOut ? colors.GRAY_05 : color },
});

/**
 * Returns the calendar marks for a stay. `unavailable` is true if a day between check-in and check-out is
 * booked. The check-out day itself may be booked, because the next guest arrives on that day.
 */
export function blockDateRange(
  selectionColor: string,
  textColor: string,
  start?: string,
  end?: string,
  booked: readonly string[] = [],
  blockedByOwner: readonly string[] = [],
): { ranges?: DayMarks; unavailable?: boolean } {
  const first = start ?? end;
  if (!first) return {};
  const last = end ?? first;
  const mark = (day: string, startingDay: boolean | undefined, endingDay: boolean): DayMark => ({
    ...(startingDay !== undefined && { startingDay }),
    endingDay,
    customStyles: generateCustomStyle(
      selectionColor,
      textColor,
      selectionColor,
      blockedByOwner.includes(day),
    ),
  });

  const ranges: DayMarks = { [first]: mark(first, true, first === last) };
  if (first === last) return { ranges, unavailable: false };

  ranges[last] = mark(last, undefined, true);
  for (let time = Date.parse(first) + dayInMilliseconds; time < Date.parse(last); time += dayInMilliseconds) {
    const day = formatToCalendarDate(time);
    if (booked.includes(day)) {
      const customStyles = generateCustomStyle(selectionColor, textColor, selectionColor);
      return { ranges: { [first]: { startingDay: true, endingDay: true, customStyles } }, unavailable: true };
    }
    ranges[day] = mark(day, false, false);
  }
  return { ranges, unavailable: false };
}

const reservedStyle = (background: string, border: string) =>
  generateCustomStyle(transparentColor(background, 0.5), colors.BLACK, border);

/** A reserved day. The server sends `is_reserved_by_owner` only to the host. */
interface ReservedDay {
  reserved_date: number;
  is_reserved_by_owner?: boolean | null;
}

export function formatReservedDates(days: readonly ReservedDay[]) {
  const reservedByOwner: DayMarks = {};
  const reservedBySystem: DayMarks = {};
  for (const { reserved_date, is_reserved_by_owner } of days) {
    const day = formatToCalendarDate(reserved_date);
    if (is_reserved_by_owner) {
      reservedByOwner[day] = { customStyles: reservedStyle(colors.BLUE_01, colors.BLUE_05) };
    } else {
      const customStyles = reservedStyle(colors.RED_01, colors.RED_05);
      reservedBySystem[day] = { selected: false, note: strings('reserved'), customStyles };
    }
  }
  return { reservedByOwner, reservedBySystem, timestamps: days.map(({ reserved_date }) => reserved_date) };
}

export const calculateVat = (price: number, rate: number) => Math.round((1 + rate) * price);
export const calculateNonVat = (priceWithVat: number, rate: number) => Math.round(priceWithVat / (1 + rate));
