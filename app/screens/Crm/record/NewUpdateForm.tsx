import { FormTextInput, FormUploadImage, required, useForm } from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { BottomDrawer, TarvikButton, TarvikTextArea } from '@/ui-kit';
import { getReminderTimeOrZero, ReminderFields } from './ReminderFields';
import { useCrmUpdate } from './useTaskHistoryAndClient';

interface NewUpdateFormProps {
  taskId: number;
  visible: boolean;
  onDismiss: () => void;
}

const empty = { text: '', img: '', needsReminder: false, remind_time: undefined as number | undefined };

/** Form for a new update. Keeps the entered text while the sheet is closed, until the update is saved. */
export function NewUpdateForm({ taskId, visible, onDismiss }: NewUpdateFormProps) {
  const { newUpdate } = useCrmUpdate();
  const form = useForm({
    key: ['createTaskUpdate', taskId],
    defaultValues: empty,
    reValidateMode: 'onChange',
    submit: ({ text, img, ...reminder }) =>
      newUpdate(
        { task_id: taskId, title: text, img: img || undefined, remind_time: getReminderTimeOrZero(reminder) },
        () => {
          form.reset(empty);
          onDismiss();
        },
      ),
  });

  return (
    <BottomDrawer
      visible={visible}
      onDismiss={onDismiss}
      title={strings('new_update')}
      scrollViewProps={{ contentContainerStyle: { gap: 16, padding: 16 } }}
    >
      <FormTextInput
        as={TarvikTextArea}
        multiline
        numberOfLines={4}
        background="gray"
        form={form}
        name="text"
        title={strings('text')}
        check={required}
      />
      <FormUploadImage
        background="gray"
        form={form}
        name="img"
        label={strings('image')}
        folder={appConfig.folders.crmUpdate}
      />
      <ReminderFields form={form} />
      <TarvikButton title={strings('new_update')} loading={form.isBusy} onPress={form.submit} />
    </BottomDrawer>
  );
}
