import { required } from '@/app/components/form';
import { strings } from '@/app/texts';

/** Reminders count the clock on the wall as if it showed UTC. */
export function wallClock(now = new Date()) {
  return Date.UTC(now.getFullYear(), now.getMonth(), now.getDate(), now.getHours(), now.getMinutes());
}

/** For the field that a reminder is chosen in: in December January can be chosen too. */
export const reminderField = () => ({
  title: strings('remind_time'),
  showTimePicker: true,
  maxDate: Date.UTC(new Date().getFullYear() + 1, 11, 31),
  check: required,
});
