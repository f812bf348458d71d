import { useState } from 'react';
import { TarvikButton } from '../buttons';
import { OptionsDialog, showDialog, VerticalActionsDialog, VerticalConfirmationDialog } from '../dialogs';
import { toast } from '../toasts';
import { say } from './say';

type Open = 'confirmation' | 'actions' | 'options';

export function DialogSection() {
  const [open, setOpen] = useState<Open>();
  const close = () => setOpen(undefined);
  const cancel = say('إلغاء', 'Cancel');
  const remove = say('حذف الإعلان', 'Delete the listing');

  return (
    <>
      <TarvikButton
        title={say('تأكيد', 'Confirmation')}
        onPress={() =>
          showDialog({
            message: say('هل تريد حذف هذا الإعلان؟', 'Do you want to delete this listing?'),
            cancelable: true,
            buttons: {
              neutral: { text: cancel },
              negative: { text: remove, onPress: () => toast({ body: say('تم الحذف', 'Deleted') }) },
            },
          })
        }
      />
      <TarvikButton
        title={say('تأكيد عمودي', 'Stacked confirmation')}
        onPress={() => setOpen('confirmation')}
      />
      <TarvikButton title={say('إجراءات', 'Actions')} onPress={() => setOpen('actions')} />
      <TarvikButton title={say('خيارات', 'Options')} onPress={() => setOpen('options')} />

      <VerticalConfirmationDialog
        visible={open === 'confirmation'}
        dismissable
        onDismiss={close}
        title={say('إضافة إعلان', 'Add a listing')}
        description={say('يظهر الإعلان بعد المراجعة.', 'The listing appears once it has been reviewed.')}
        positiveText={say('موافق', 'Agree')}
        onPositive={close}
        neutralText={cancel}
      />
      <VerticalActionsDialog
        visible={open === 'actions'}
        dismissable
        onDismiss={close}
        title={say('الإعلان', 'The listing')}
        description={say('ماذا تريد أن تفعل؟', 'What would you like to do?')}
        actions={[
          { label: say('تحديث', 'Refresh'), action: () => toast({ body: say('تم التحديث', 'Refreshed') }) },
          { label: say('تعديل', 'Edit'), action: () => {} },
          { label: cancel, action: () => {} },
        ]}
        lastIsNeutral
      />
      <OptionsDialog
        visible={open === 'options'}
        dismissable
        onDismiss={close}
        items={[say('الرياض', 'Riyadh'), say('جدة', 'Jeddah'), say('الدمام', 'Dammam')]}
        onChangeSelection={({ label }) => toast({ type: 'info', body: label })}
      />
    </>
  );
}
