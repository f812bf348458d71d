export interface CalendarDay {
  year: number;
  /** From 1. */
  month: number;
  day: number;
  /** Midnight UTC. */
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

/** Midnight of the month's first day; months beyond the year roll over. */
export function startOfMonth(year: number, month: number): number {
  return Date.UTC(year, month - 1, 1);
}

/**
 * Six whole weeks from Sunday, with the neighbouring months' days that fill them. As many for every
 * month: else the arrows move from under a finger that turns the pages, and what lies beside them is hit.
 */
export function getWeeks(monthStart: number): CalendarDay[][] {
  const firstDay = monthStart - new Date(monthStart).getUTCDay() * DAY;
  return Array.from({ length: 6 }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => toCalendarDay(firstDay + (week * 7 + day) * DAY)),
  );
}
