import { type CRMUpdate, getTaskUpdates } from '@/app/api/crm';
import { FormUploadImage, useFetchSavedFormValues, useForm } from '@/app/components/form';
import { LoadingOrError } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { asList } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { BottomDrawer, TarvikButton } from '@/ui-kit';
import { getImageUrlOfTaskUpdate } from './getImageUrlOfTaskUpdate';
import { getReminderTimeOrZero, ReminderFields } from './ReminderFields';
import { useCrmUpdate } from './useTaskHistoryAndClient';

interface EditUpdateFormProps {
  /** The update to edit. The sheet is open while this is set. */
  update?: CRMUpdate;
  onDismiss: () => void;
}

const getTaskUpdateKey = ({ update_id }: CRMUpdate) => ['changeTaskUpdate', update_id] as const;

// Unmounts when the sheet closes, so that the form starts with the saved values each time.
function EditFields({ update, onDismiss }: Required<EditUpdateFormProps>) {
  const { update_id, img: stored, remind_time } = update;
  const { changeUpdate } = useCrmUpdate();
  const form = useForm({
    key: getTaskUpdateKey(update),
    defaultValues: {
      img: stored ?? '',
      needsReminder: Number(remind_time) > 0,
      remind_time: remind_time ? remind_time * 1000 : undefined,
    },
    reValidateMode: 'onChange',
    submit: (values) =>
      changeUpdate(
        {
          update_id,
          remind_time: getReminderTimeOrZero(values),
          // An empty string removes the saved picture.
          img: values.img || (stored ? '' : undefined),
        },
        onDismiss,
      ),
  });
  return (
    <>
      <FormUploadImage
        background="gray"
        form={form}
        name="img"
        label={strings('image')}
        folder={appConfig.folders.crmUpdate}
        currentUri={stored ? getImageUrlOfTaskUpdate(stored) : undefined}
      />
      <ReminderFields form={form} />
      <TarvikButton title={strings('edit')} loading={form.isBusy} onPress={form.submit} />
    </>
  );
}

function EditStored({ update, onDismiss }: Required<EditUpdateFormProps>) {
  const { stored, request } = useFetchSavedFormValues(
    getTaskUpdateKey(update),
    async () => {
      const updates = asList((await getTaskUpdates({ task_id: update.task_id, offset: 0 }))?.updates);
      return updates.find(({ update_id }) => update_id === update.update_id) ?? update;
    },
    'tasks_not_loaded',
  );
  return stored ? <EditFields update={stored} onDismiss={onDismiss} /> : <LoadingOrError request={request} />;
}

export const EditUpdateForm = ({ update, onDismiss }: EditUpdateFormProps) => (
  <BottomDrawer
    visible={Boolean(update)}
    onDismiss={onDismiss}
    title={strings('edit')}
    scrollViewProps={{ contentContainerStyle: { gap: 16, padding: 16 } }}
  >
    {update && <EditStored update={update} onDismiss={onDismiss} />}
  </BottomDrawer>
);
