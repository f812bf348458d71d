export interface CalendarDay {
  year: number;
  /** 1 to 12. */
  month: number;
  day: number;
  /** Midnight UTC, in milliseconds. */
  timestamp: number;
  /** "YYYY-MM-DD" */
  dateString: string;
}

const DAY = 24 * 60 * 60 * 1000;

export function toCalendarDay(timestamp: number): CalendarDay {
  const date = new Date(timestamp);
  return {
    year: date.getUTCFullYear(),
    month: date.getUTCMonth() + 1,
    day: date.getUTCDate(),
    timestamp,
    dateString: date.toISOString().slice(0, 10),
  };
}

/** Returns midnight UTC of the month's first day. `month` starts at 1, and 13 is January of the next year. */
export function startOfMonth(year: number, month: number): number {
  return Date.UTC(year, month - 1, 1);
}

/**
 * Returns six weeks from Sunday to Saturday, filled up with days of the neighboring months. All months have
 * six weeks, so that the calendar keeps its height. Otherwise the button for the next month could move away
 * from the finger while the user presses it repeatedly.
 */
export function getMonthWeeks(monthStart: number): CalendarDay[][] {
  const firstDay = monthStart - new Date(monthStart).getUTCDay() * DAY;
  return Array.from({ length: 6 }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => toCalendarDay(firstDay + (week * 7 + day) * DAY)),
  );
}
