import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { verifyOffice } from '@/app/api/users';
import { SubmitButton } from '@/app/components';
import { useVerifiedIdentity } from '@/app/components/auth/identity';
import { FormCheckbox, FormTextInput, FormUploadImage, useForm } from '@/app/components/form';
import { appStore } from '@/app/core/store';
import { updateUser, useCloseModal } from '@/app/state';
import { strings } from '@/app/texts';
import { Dimensions, spacing, toast } from '@/ui-kit';

const showError = (body: string) => toast({ type: 'error', body });

function useIdentity() {
  const { data, isSuccess, isError, isFetching } = useVerifiedIdentity();
  useEffect(() => {
    if (isFetching) return;
    if (isError) showError(strings('iam_error'));
    else if (isSuccess && !(data?.full_name && data.id)) showError(strings('verify_office_error_iam'));
  }, [data, isSuccess, isError, isFetching]);
  return { full_name: data?.full_name ?? '', id: data?.id ?? '' };
}

export function VerifyOfficeFormModal() {
  const identity = useIdentity();
  const closeModal = useCloseModal();
  const form = useForm({
    key: 'verifyOffice',
    defaultValues: { cert_id: '', file: '', hasAgreed: false },
    submit: async ({ cert_id, file }) => {
      if (!/^\d{10}$/.test(cert_id)) return showError(strings('verify_office_error_certificate'));
      const user = await verifyOffice({ file, cert_id: Number(cert_id) });
      closeModal();
      appStore.dispatch(updateUser({ user }));
      toast({ body: `${strings('request_sent')} - ${strings('office_verification_pending')}` });
    },
  });
  const { cert_id, file, hasAgreed } = form.watch();

  return (
    <View>
      <ScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        style={styles.body}
        contentContainerStyle={[spacing.px5, styles.fields]}
      >
        <FormTextInput
          form={form}
          name="cert_id"
          title={strings('verify_office_certificate')}
          placeholder={strings('verify_office_certificate_placeholder')}
          keyboardType="number-pad"
        />
        <FormUploadImage
          form={form}
          name="file"
          folder="verification_files"
          label={strings('crno')}
          placeholder={strings('upload_office_license')}
        />
        <FormCheckbox form={form} name="hasAgreed">
          {strings('office_agreement', { ...identity, cert_id })}
        </FormCheckbox>
      </ScrollView>
      <SubmitButton
        title={strings('submit')}
        disabled={!file || !hasAgreed || !cert_id}
        loading={form.isBusy}
        onPress={form.submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { height: 0.6 * Dimensions.deviceHeight },
  fields: { gap: 16, paddingVertical: 16 },
});
