import type { CalendarName } from '../fields';
import type { DateDrawerProps } from './DateWheelsDrawer';
import { GregorianDatePickerDrawer } from './GregorianDatePickerDrawer';
import { HijriDatePickerDrawer } from './HijriDatePickerDrawer';

interface DatePickerDrawerProps extends DateDrawerProps {
  type?: CalendarName;
}

export function DatePickerDrawer({ type, ...props }: DatePickerDrawerProps) {
  return type === 'hijri' ? <HijriDatePickerDrawer {...props} /> : <GregorianDatePickerDrawer {...props} />;
}
