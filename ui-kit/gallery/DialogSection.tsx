/*
 * Opens each kind of dialog from a button of its own. The first goes through a call to
 * `showDialog`, which takes the whole content as an argument and needs no element here. The others
 * are rendered all the time and are shown through `visible`, which compares the state with the
 * name of the dialog.
 */
import { useState } from 'react';
import { TarvikButton } from '../buttons';
import { OptionsDialog, showDialog, VerticalActionsDialog, VerticalConfirmationDialog } from '../dialogs';
import { toast } from '../toasts';
import { localized } from './localized';

/**
 * One name for each dialog that is shown through state; the one from `showDialog` has none.
 */
type Open = 'confirmation' | 'actions' | 'options';

export function DialogSection() {
  // A single value instead of a flag for each dialog, so that two of them can't be visible at
  // once. `undefined` means that all are closed.
  const [open, setOpen] = useState<Open>();
  // Used for dismissing and also for the positive button, which has nothing else to do in this
  // sample.
  const close = () => setOpen(undefined);
  const cancel = localized('إلغاء', 'Cancel');
  const remove = localized('حذف الإعلان', 'Delete the listing');

  return (
    <>
      <TarvikButton
        title={localized('تأكيد', 'Confirmation')}
        onPress={() =>
          showDialog({
            message: localized('هل تريد حذف هذا الإعلان؟', 'Do you want to delete this listing?'),
            cancelable: true,
            buttons: {
              neutral: { text: cancel },
              negative: { text: remove, onPress: () => toast({ body: localized('تم الحذف', 'Deleted') }) },
            },
          })
        }
      />
      <TarvikButton
        title={localized('تأكيد عمودي', 'Stacked confirmation')}
        onPress={() => setOpen('confirmation')}
      />
      <TarvikButton title={localized('إجراءات', 'Actions')} onPress={() => setOpen('actions')} />
      <TarvikButton title={localized('خيارات', 'Options')} onPress={() => setOpen('options')} />

      <VerticalConfirmationDialog
        visible={open === 'confirmation'}
        dismissable
        onDismiss={close}
        title={localized('إضافة إعلان', 'Add a listing')}
        description={localized(
          'يظهر الإعلان بعد المراجعة.',
          'The listing appears once it has been reviewed.',
        )}
        positiveText={localized('موافق', 'Agree')}
        onPositive={close}
        neutralText={cancel}
      />
      <VerticalActionsDialog
        visible={open === 'actions'}
        dismissable
        onDismiss={close}
        title={localized('الإعلان', 'The listing')}
        description={localized('ماذا تريد أن تفعل؟', 'What would you like to do?')}
        actions={[
          {
            label: localized('تحديث', 'Refresh'),
            // Neither this action nor the ones after it call `close`. The state is reset only when
            // the dialog calls `onDismiss`.
            action: () => toast({ body: localized('تم التحديث', 'Refreshed') }),
          },
          { label: localized('تعديل', 'Edit'), action: () => {} },
          { label: cancel, action: () => {} },
        ]}
        lastIsNeutral
      />
      <OptionsDialog
        visible={open === 'options'}
        dismissable
        onDismiss={close}
        items={[localized('الرياض', 'Riyadh'), localized('جدة', 'Jeddah'), localized('الدمام', 'Dammam')]}
        onChangeSelection={({ label }) => toast({ type: 'info', body: label })}
      />
    </>
  );
}
