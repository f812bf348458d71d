import type { CRMUpdate } from '@/app/api/crm';
import { FormUploadImage, useForm } from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { BottomDrawer, TarvikButton } from '@/ui-kit';
import { updateImageUrl } from './addresses';
import { ReminderFields, reminderOf } from './ReminderFields';
import { useCrmUpdate } from './useCrmUpdate';

interface EditUpdateFormProps {
  update?: CRMUpdate;
  visible: boolean;
  onDismiss: () => void;
}

// Gone with the drawer, so that each opening starts from the update itself.
function EditFields({ update, onDismiss }: Omit<EditUpdateFormProps, 'visible'>) {
  const { update_id = 0, img: stored, remind_time } = update ?? {};
  const { changeUpdate } = useCrmUpdate(onDismiss);
  const form = useForm({
    key: 'changeTaskUpdate',
    defaultValues: {
      img: stored ?? '',
      needsReminder: Number(remind_time) > 0,
      remind_time: remind_time ? remind_time * 1000 : undefined,
    },
    reValidateMode: 'onChange',
    submit: ({ img, ...reminder }) =>
      changeUpdate({
        update_id,
        remind_time: reminderOf(reminder),
        // An empty text takes the picture away.
        img: img || (stored ? '' : undefined),
      }),
  });
  return (
    <>
      <FormUploadImage
        background="gray"
        form={form}
        name="img"
        label={strings('image')}
        folder={appConfig.folders.crmUpdate}
        currentUri={stored ? updateImageUrl(stored) : undefined}
      />
      <ReminderFields form={form} />
      <TarvikButton title={strings('edit')} loading={form.isBusy} onPress={form.submit} />
    </>
  );
}

export const EditUpdateForm = ({ visible, ...form }: EditUpdateFormProps) => (
  <BottomDrawer
    visible={visible}
    onDismiss={form.onDismiss}
    title={strings('edit')}
    scrollViewProps={{ contentContainerStyle: { gap: 16, padding: 16 } }}
  >
    <EditFields {...form} />
  </BottomDrawer>
);
