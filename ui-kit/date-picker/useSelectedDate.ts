import { useState } from 'react';
import { localTimeAsUtc } from '@/platform/clock';
import { type CalendarName, type DateParts, formatUtcToDate } from '../fields';

/**
 * Holds the date selected on the wheels. Keeps the selection while the drawer is closed, until `value`
 * changes.
 */
export function useSelectedDate(value: number | undefined, calendar: CalendarName) {
  const parseValue = () => formatUtcToDate(value ?? localTimeAsUtc(), calendar);
  const [selected, setSelected] = useState(parseValue);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setSelected(parseValue());
  }

  const updateSelected = (changes: Partial<DateParts>) =>
    setSelected((current) => ({ ...current, ...changes }));
  return [selected, updateSelected] as const;
}
