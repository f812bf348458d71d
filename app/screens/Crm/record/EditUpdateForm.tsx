import { type CRMUpdate, getTaskUpdates } from '@/app/api/crm';
import { FormUploadImage, useForm, useStored } from '@/app/components/form';
import { NotLoaded } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { asList } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { BottomDrawer, TarvikButton } from '@/ui-kit';
import { updateImageUrl } from './addresses';
import { ReminderFields, reminderOf } from './ReminderFields';
import { useCrmUpdate } from './useCrmUpdate';

interface EditUpdateFormProps {
  /** The drawer is open while there is an update to edit. */
  update?: CRMUpdate;
  onDismiss: () => void;
}

const changeOf = ({ update_id }: CRMUpdate) => ['changeTaskUpdate', update_id] as const;

// Gone with the drawer, so that each opening starts from the update itself.
function EditFields({ update, onDismiss }: Required<EditUpdateFormProps>) {
  const { update_id, img: stored, remind_time } = update;
  const { changeUpdate } = useCrmUpdate();
  const form = useForm({
    key: changeOf(update),
    defaultValues: {
      img: stored ?? '',
      needsReminder: Number(remind_time) > 0,
      remind_time: remind_time ? remind_time * 1000 : undefined,
    },
    reValidateMode: 'onChange',
    submit: (sent) =>
      changeUpdate(
        {
          update_id,
          remind_time: reminderOf(sent),
          // An empty text takes the picture away.
          img: sent.img || (stored ? '' : undefined),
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
        currentUri={stored ? updateImageUrl(stored) : undefined}
      />
      <ReminderFields form={form} />
      <TarvikButton title={strings('edit')} loading={form.isBusy} onPress={form.submit} />
    </>
  );
}

function EditStored({ update, onDismiss }: Required<EditUpdateFormProps>) {
  const { stored, request } = useStored(
    changeOf(update),
    async () => {
      const updates = asList((await getTaskUpdates({ task_id: update.task_id, offset: 0 }))?.updates);
      return updates.find(({ update_id }) => update_id === update.update_id) ?? update;
    },
    'tasks_not_loaded',
  );
  return stored ? <EditFields update={stored} onDismiss={onDismiss} /> : <NotLoaded request={request} />;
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
