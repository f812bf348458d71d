import { type Form, FormDatePicker, FormSwitch } from '@/app/components/form';
import { strings } from '@/app/texts';
import { getReminderFieldProps } from '../reminders';

export interface Reminder {
  needsReminder: boolean;
  remind_time?: number;
}

/** Returns the reminder's time in milliseconds, or 0 without a reminder. */
export const getReminderTimeOrZero = ({ needsReminder, remind_time }: Reminder) =>
  (needsReminder && remind_time) || 0;

export function ReminderFields<Values extends Reminder>(props: { form: Form<Values> }) {
  // Safe cast: `Values` always includes the fields of `Reminder`.
  const form = props.form as unknown as Form<Reminder>;
  return (
    <>
      <FormSwitch form={form} name="needsReminder" title={strings('crm_client_reminder')} />
      <FormDatePicker
        {...getReminderFieldProps()}
        background="gray"
        form={form}
        name="remind_time"
        hidden={!form.watch('needsReminder')}
      />
    </>
  );
}
