import { type CalendarName, type DateParts, dateToUtc } from '../fields';
import type { NumberOption, PickerLocale } from './choices';
import { WheelsDrawer, type WheelsDrawerProps } from './WheelsDrawer';

export interface DateDrawerProps extends Omit<WheelsDrawerProps, 'onConfirm' | 'wheels'> {
  value?: number;
  onChangeValue: (calendar: CalendarName, instant: number) => void;
  locale?: PickerLocale;
  minYear?: number;
  /** Bounds the Gregorian calendar only. */
  minDate?: number;
  /** Bounds the years only. */
  maxDate?: number;
}

interface DateWheelsDrawerProps extends DateDrawerProps {
  calendar: CalendarName;
  held: DateParts;
  change: (changes: Partial<DateParts>) => void;
  days: NumberOption[];
  months: NumberOption[];
  years: NumberOption[];
}

/** Day, month and year of either calendar. */
export function DateWheelsDrawer({
  calendar,
  held,
  change,
  days,
  months,
  years,
  onChangeValue,
  ...drawer
}: DateWheelsDrawerProps) {
  const { year, month, date } = held;
  return (
    <WheelsDrawer
      {...drawer}
      onConfirm={() => onChangeValue(calendar, dateToUtc(year, month, date, calendar))}
      wheels={[
        { part: 'day', items: days, value: date, onChange: (value) => change({ date: value }) },
        { part: 'month', items: months, value: month, onChange: (value) => change({ month: value }) },
        { part: 'year', items: years, value: year, onChange: (value) => change({ year: value }) },
      ]}
    />
  );
}
