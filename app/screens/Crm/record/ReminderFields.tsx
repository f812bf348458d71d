import { type Form, FormDatePicker, FormSwitch } from '@/app/components/form';
import { strings } from '@/app/texts';
import { reminderField } from '../reminders';

export interface Reminder {
  needsReminder: boolean;
  remind_time?: number;
}

/** In milliseconds; 0 is none. */
export const reminderOf = ({ needsReminder, remind_time }: Reminder) => (needsReminder && remind_time) || 0;

export function ReminderFields<Values extends Reminder>(props: { form: Form<Values> }) {
  // Both forms have these two fields, whatever else they hold.
  const form = props.form as unknown as Form<Reminder>;
  return (
    <>
      <FormSwitch form={form} name="needsReminder" title={strings('crm_client_reminder')} />
      <FormDatePicker
        {...reminderField()}
        background="gray"
        form={form}
        name="remind_time"
        hidden={!form.watch('needsReminder')}
      />
    </>
  );
}
