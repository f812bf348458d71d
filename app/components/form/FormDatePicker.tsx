import type { ComponentProps } from 'react';
import { type CalendarName, DatePicker } from '@/ui-kit';
import { createFormField } from './createFormField';
import type { FieldBinding } from './FormField';

interface DateControlProps extends Omit<ComponentProps<typeof DatePicker>, 'onChangeValue'> {
  onPick: (instant: number) => void;
  /** Called with the calendar (Gregorian or Hijri) in which the user picked the date. */
  onCalendar?: (calendar: CalendarName) => void;
}

function DateControl({ onPick, onCalendar, ...props }: DateControlProps) {
  return (
    <DatePicker
      {...props}
      onChangeValue={(calendar, instant) => {
        onPick(instant);
        onCalendar?.(calendar);
      }}
    />
  );
}

/**
 * Returns the latest date for pickers of future dates. By default, a date picker ends with the current year,
 * which is too early in December.
 */
export const endOfNextYear = () => Date.UTC(new Date().getFullYear() + 1, 11, 31);

/** Date field of a form. The value is a timestamp in milliseconds. */
export const FormDatePicker = createFormField(
  DateControl,
  ({ value, setFieldValue, errorMessage }: FieldBinding<number>) => ({
    // The date picker treats 0 as "no date". But 0 is a valid birthday, January 1, 1970, so pass 1 instead.
    value: value === 0 ? 1 : value,
    onPick: setFieldValue,
    errorMessage,
  }),
);
