import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { registerGeneralUserReport } from '@/app/api/users';
import { useOrder } from '@/app/components';
import type { ModalParams } from '@/app/core/navigation';
import { appStore, useAppDispatch } from '@/app/core/store';
import { closeGlobalModal } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import type { GeneralUserReportReason } from '@/contract/generated';
import { TarvikButton, TarvikCheckbox, TarvikTextArea, toast } from '@/ui-kit';

const reasons: { value: GeneralUserReportReason; label: TranslationKey }[] = [
  { value: 'FRAUD', label: 'fraud' },
  { value: 'INCORRECT_LISTINGS', label: 'incorrect_listings' },
  { value: 'ANNOYING_CALLS', label: 'annoying_calls' },
  { value: 'INCORRECT_IMAGES', label: 'incorrect_images' },
  { value: 'INCORRECT_REGA_ID', label: 'incorrect_rega_id' },
  { value: 'FAKE_ACCOUNT', label: 'fake_account' },
  { value: 'REGA_NONCOMPLIANCE', label: 'rega_noncompliance_user' },
];

export function ReportUserModal({ userId }: ModalParams<'report-user'>) {
  const dispatch = useAppDispatch();
  const [reason, setReason] = useState<GeneralUserReportReason>('FRAUD');
  const [content, setContent] = useState('');

  const { order, isPending } = useOrder('registerGeneralUserReport', async () => {
    await registerGeneralUserReport({ reported_user_id: userId, reason, content });
    toast({ body: strings('user_reported_successfully') });
    // Another one may be open by now.
    if (appStore.getState().general.globalModalType === 'report-user') dispatch(closeGlobalModal());
  });

  return (
    <View style={styles.form}>
      {reasons.map(({ value, label }) => (
        <TarvikCheckbox key={value} value={value === reason} onValueChange={() => setReason(value)}>
          {strings(label)}
        </TarvikCheckbox>
      ))}
      <TarvikTextArea
        title={strings('report_details')}
        numberOfLines={4}
        value={content}
        onChangeText={setContent}
        containerStyle={styles.details}
      />
      <TarvikButton
        type="outline"
        color="attention"
        title={strings('report')}
        loading={isPending}
        onPress={order}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 8, paddingHorizontal: 20, paddingBottom: 20 },
  details: { marginVertical: 8 },
});
