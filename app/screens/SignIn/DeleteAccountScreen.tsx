import { useState } from 'react';
import { View } from 'react-native';
import { confirmAccountDeletion } from '@/app/api/users';
import { AppLayout, useSubmit } from '@/app/components';
import { useLocalUsers } from '@/app/components/auth';
import { signOutAndOpenMap } from '@/app/components/user';
import { captureException } from '@/app/core/crashReporting';
import { convertPointsToSar } from '@/app/core/helpers';
import { formatRiyals } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { FieldLock, showDialog, spacing, TarvikButton, TarvikTextInput, toast } from '@/ui-kit';

export function DeleteAccountScreen() {
  const { user } = useUser();
  const { removeUserAfterDelete } = useLocalUsers();
  const [vcode, setVcode] = useState('');

  const { submit, isPending, isSending } = useSubmit('confirmAccountDeletion', async () => {
    await confirmAccountDeletion({ vcode });
    // The account is already deleted. An error while removing the user from this device must not prevent
    // signing out.
    if (user) await removeUserAfterDelete(user.phone).catch(captureException);
    signOutAndOpenMap();
  });

  function confirmDeletion() {
    if (!vcode) return toast({ type: 'error', body: strings('error_vcode_required') });
    showDialog({
      title: strings('account_delete_final_warning'),
      message: user?.points_balance
        ? strings('account_delete_warning_balance', formatRiyals(convertPointsToSar(user.points_balance)))
        : strings('account_delete_warning'),
      cancelable: true,
      buttons: {
        negative: { text: strings('delete_account'), onPress: submit },
        neutral: { text: strings('no') },
      },
    });
  }

  return (
    <AppLayout headerText={strings('delete_account_confirmation_screen')}>
      <View style={spacing.p4}>
        <FieldLock isLocked={isSending}>
          <TarvikTextInput
            title={strings('delete_account_enter_vcode')}
            placeholder={strings('hint_vcode')}
            keyboardType="number-pad"
            autoComplete="one-time-code"
            value={vcode}
            onChangeText={setVcode}
            onSubmitEditing={confirmDeletion}
            containerStyle={spacing.mb5}
          />
        </FieldLock>
        <TarvikButton
          type="outline"
          color="attention"
          title={strings('delete_account')}
          loading={isPending}
          onPress={confirmDeletion}
        />
      </View>
    </AppLayout>
  );
}
