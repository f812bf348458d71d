import { endOfNextYear, required } from '@/app/components/form';
import { strings } from '@/app/texts';

/** Returns the props of the date field for a reminder. */
export const getReminderFieldProps = () => ({
  title: strings('remind_time'),
  showTimePicker: true,
  maxDate: endOfNextYear(),
  check: required,
});
