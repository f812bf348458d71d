import { type CalendarName, type DateParts, dateToUtc } from '../fields';
import type { NumberOption, PickerLocale } from './choices';
import { WheelsDrawer, type WheelsDrawerProps } from './WheelsDrawer';

export interface DateDrawerProps extends Omit<WheelsDrawerProps, 'onConfirm' | 'wheels'> {
  value?: number;
  onChangeValue: (calendar: CalendarName, timestamp: number) => void;
  locale?: PickerLocale;
  minYear?: number;
  /** Earliest date. Only used by the Gregorian calendar. */
  minDate?: number;
  /**
   * Latest date. The Gregorian calendar offers the whole year of this date. The Hijri calendar ignores
   * `maxDate`.
   */
  maxDate?: number;
}

interface DateWheelsDrawerProps extends DateDrawerProps {
  calendar: CalendarName;
  selected: DateParts;
  updateSelected: (changes: Partial<DateParts>) => void;
  days: NumberOption[];
  months: NumberOption[];
  years: NumberOption[];
}

/** Drawer with wheels for day, month, and year, in the Gregorian or Hijri calendar. */
export function DateWheelsDrawer({
  calendar,
  selected,
  updateSelected,
  days,
  months,
  years,
  onChangeValue,
  ...drawer
}: DateWheelsDrawerProps) {
  const { year, month, date } = selected;
  return (
    <WheelsDrawer
      {...drawer}
      onConfirm={() => onChangeValue(calendar, dateToUtc(year, month, date, calendar))}
      wheels={[
        { part: 'day', items: days, value: date, onChange: (value) => updateSelected({ date: value }) },
        { part: 'month', items: months, value: month, onChange: (value) => updateSelected({ month: value }) },
        { part: 'year', items: years, value: year, onChange: (value) => updateSelected({ year: value }) },
      ]}
    />
  );
}
