import { useState } from 'react';
import { type CalendarName, formatUtcToDate } from '../fields';

function read(value: number | undefined, calendar: CalendarName) {
  const { year, month, date } = formatUtcToDate(value ?? Date.now(), calendar);
  return { year, month, day: date };
}

/** The wheels' choice: kept from one opening to the next until the value changes. */
export function useHeldDate(value: number | undefined, calendar: CalendarName) {
  const [held, setHeld] = useState(() => read(value, calendar));
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setHeld(read(value, calendar));
  }

  const change = (changes: Partial<typeof held>) => setHeld((current) => ({ ...current, ...changes }));
  return [held, change] as const;
}
