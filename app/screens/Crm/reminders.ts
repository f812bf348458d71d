import { endOfNextYear, required } from '@/app/components/form';
import { strings } from '@/app/texts';

/** For the field that a reminder is chosen in. */
export const reminderField = () => ({
  title: strings('remind_time'),
  showTimePicker: true,
  maxDate: endOfNextYear(),
  check: required,
});
