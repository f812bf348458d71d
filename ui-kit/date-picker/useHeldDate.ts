import { useState } from 'react';
import { wallClock } from '@/platform/clock';
import { type CalendarName, type DateParts, formatUtcToDate } from '../fields';

/** The wheels' choice: kept from one opening to the next until the value changes. */
export function useHeldDate(value: number | undefined, calendar: CalendarName) {
  const read = () => formatUtcToDate(value ?? wallClock(), calendar);
  const [held, setHeld] = useState(read);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setHeld(read());
  }

  const change = (changes: Partial<DateParts>) => setHeld((current) => ({ ...current, ...changes }));
  return [held, change] as const;
}
