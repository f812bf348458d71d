import { strings } from '@/app/texts';

const quarters = { 1: 'quarter_1', 2: 'quarter_2', 3: 'quarter_3', 4: 'quarter_4' } as const;

// Splits the code of a period, e.g. "2-2026", into its number and year.
const splitPeriod = (code?: string | null) => (code ?? '').split('-');

export const getTimeName = (time_range?: string | null) =>
  strings(splitPeriod(time_range)[0] === '1' ? 'half_1' : 'half_2');

export function getQuarterTimeName(time_range?: string | null) {
  const [number = '', year = ''] = splitPeriod(time_range);
  return number in quarters ? `${strings(quarters[number as '1'])} ${year}` : undefined;
}

/** Returns the quarter of a date, from 1 to 4. */
export const getQuarter = (day = new Date()) => Math.floor(day.getMonth() / 3) + 1;
