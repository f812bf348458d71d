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

/** The device's own date. */
export function getToday(): CalendarDay {
  const now = new Date();
  return toCalendarDay(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()));
}

/** Midnight of the month's first day; months beyond the year roll over. */
export function startOfMonth(year: number, month: number): number {
  return Date.UTC(year, month - 1, 1);
}

/** Whole weeks from Sunday, with the neighbouring months' days that fill them. */
export function getWeeks(monthStart: number): CalendarDay[][] {
  const { year, month } = toCalendarDay(monthStart);
  const firstDay = monthStart - new Date(monthStart).getUTCDay() * DAY;
  const weeks: CalendarDay[][] = [];
  for (let week = firstDay; week < startOfMonth(year, month + 1); week += 7 * DAY) {
    weeks.push(Array.from({ length: 7 }, (_, index) => toCalendarDay(week + index * DAY)));
  }
  return weeks;
}
