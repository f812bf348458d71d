import type { ComponentProps } from 'react';
import { type CalendarName, DatePicker } from '@/ui-kit';
import { bind } from './bind';
import type { Held } from './FormField';

interface DateControlProps extends Omit<ComponentProps<typeof DatePicker>, 'onChangeValue'> {
  onPick: (instant: number) => void;
  /** Gets the calendar in which the date was picked. */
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

/** For what may lie ahead: left to itself the picker ends with this year, which is soon over in December. */
export const endOfNextYear = () => Date.UTC(new Date().getFullYear() + 1, 11, 31);

/** A moment, in milliseconds. */
export const FormDatePicker = bind(DateControl, ({ value, change, errorMessage }: Held<number>) => ({
  // The picker takes 0 for no date, but on 1 January 1970 people were born too.
  value: value === 0 ? 1 : value,
  onPick: change,
  errorMessage,
}));
