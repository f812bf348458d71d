import { StyleSheet, View } from 'react-native';
import { registerGeneralUserReport } from '@/app/api/users';
import { FormRadioList, FormTextInput, useForm } from '@/app/components/form';
import type { ModalParams } from '@/app/core/navigation';
import { useCloseModal } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import type { GeneralUserReportReason } from '@/contract/generated';
import { TarvikButton, TarvikCheckbox, toast } from '@/ui-kit';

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
  const closeModal = useCloseModal();
  const form = useForm({
    key: ['registerGeneralUserReport', userId],
    defaultValues: { reason: 'FRAUD' as GeneralUserReportReason, content: '' },
    submit: async (report) => {
      await registerGeneralUserReport({ reported_user_id: userId, ...report });
      toast({ body: strings('user_reported_successfully') });
      closeModal();
    },
  });

  return (
    <View style={styles.form}>
      <FormRadioList
        form={form}
        name="reason"
        as={TarvikCheckbox}
        items={reasons.map(({ value, label }) => ({ value, label: strings(label) }))}
        containerStyle={styles.reasons}
      />
      <FormTextInput
        form={form}
        name="content"
        title={strings('report_details')}
        multiline
        numberOfLines={4}
        containerStyle={styles.details}
      />
      <TarvikButton
        type="outline"
        color="attention"
        title={strings('report')}
        loading={form.isBusy}
        onPress={form.submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  reasons: { gap: 8 },
  form: { gap: 8, paddingHorizontal: 20, paddingBottom: 20 },
  details: { marginVertical: 8 },
});
