import type { CalendarName } from '../fields';
import type { PickerLocale } from './choices';
import { GregorianDatePickerDrawer } from './GregorianDatePickerDrawer';
import { HijriDatePickerDrawer } from './HijriDatePickerDrawer';

export interface DateDrawerProps {
  title: string;
  visible: boolean;
  onDismiss: () => void;
  value?: number;
  onChangeValue: (calendar: CalendarName, instant: number) => void;
  confirmText?: string;
  locale?: PickerLocale;
  minYear?: number;
  /** Of the Gregorian calendar only. */
  minDate?: number;
  /** Bounds the years only. */
  maxDate?: number;
}

interface DatePickerDrawerProps extends DateDrawerProps {
  type?: CalendarName;
}

export function DatePickerDrawer({ type, ...props }: DatePickerDrawerProps) {
  return type === 'hijri' ? <HijriDatePickerDrawer {...props} /> : <GregorianDatePickerDrawer {...props} />;
}
