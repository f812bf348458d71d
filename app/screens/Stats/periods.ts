import { strings } from '@/app/texts';

const quarters = { 1: 'quarter_1', 2: 'quarter_2', 3: 'quarter_3', 4: 'quarter_4' } as const;

// A period's code is its number, a hyphen and its year.
const read = (code?: string | null) => (code ?? '').split('-');

export const getTimeName = (time_range?: string | null) =>
  strings(read(time_range)[0] === '1' ? 'half_1' : 'half_2');

export function getQuarterTimeName(time_range?: string | null) {
  const [number = '', year = ''] = read(time_range);
  return number in quarters ? `${strings(quarters[number as '1'])} ${year}` : undefined;
}

/** The quarter in which the day lies, 1 to 4. */
export const quarterOf = (day = new Date()) => Math.floor(day.getMonth() / 3) + 1;
