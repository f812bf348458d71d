import { endOfNextYear, required } from '@/app/components/form';
import { strings } from '@/app/texts';

export const getReminderFieldProps = () => ({
  title: strings('remind_time'),
  showTimePicker: true,
  maxDate: endOfNextYear(),
  check: required,
});
