import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { verifyOffice } from '@/app/api/users';
import { SubmitButton, useOrder } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { appStore } from '@/app/core/store';
import { useUploadFile } from '@/app/core/upload';
import { closeGlobalModal, updateUser } from '@/app/state';
import { strings } from '@/app/texts';
import { Dimensions, SingleImagePicker, spacing, TarvikCheckbox, TarvikTextInput, toast } from '@/ui-kit';
import { useIAMStatus } from '../useIAMStatus';

const showError = (body: string) => toast({ type: 'error', body });

function useIdentity() {
  const { data, isSuccess, isError, isFetching } = useIAMStatus();
  useEffect(() => {
    if (isFetching) return;
    if (isError) showError(strings('iam_error'));
    else if (isSuccess && !(data?.full_name && data.id)) showError(strings('verify_office_error_iam'));
  }, [data, isSuccess, isError, isFetching]);
  return { full_name: data?.full_name ?? '', id: data?.id ?? '' };
}

export function VerifyOfficeFormModal() {
  const identity = useIdentity();
  const [file, setFile] = useState('');
  const [cert_id, setCertId] = useState('');
  const [hasAgreed, setHasAgreed] = useState(false);
  const { upload, isUploading } = useUploadFile();

  async function send(path: string) {
    try {
      setFile((await upload({ path, folder: 'verification_files' })) ?? '');
    } catch {
      showError(strings('image_not_uploaded'));
    }
  }

  const { order, isPending } = useOrder('verifyOffice', async () => {
    const user = await verifyOffice({ file, cert_id: Number(cert_id) }).catch(() => undefined);
    if (!user) return showError(strings('unknown_error'));
    const { auth, general } = appStore.getState();
    if (user.user_id !== auth.user?.user_id) return;
    if (general.globalModalType === 'verify-office-form') appStore.dispatch(closeGlobalModal());
    appStore.dispatch(updateUser({ user }));
    toast({ body: `${strings('request_sent')} - ${strings('office_verification_pending')}` });
  });

  const submit = () => {
    if (/^\d{10}$/.test(cert_id)) order();
    else showError(strings('verify_office_error_certificate'));
  };

  return (
    <View>
      <ScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        style={styles.body}
        contentContainerStyle={[spacing.px5, styles.fields]}
      >
        <TarvikTextInput
          title={strings('verify_office_certificate')}
          placeholder={strings('verify_office_certificate_placeholder')}
          keyboardType="number-pad"
          value={cert_id}
          onChangeText={setCertId}
        />
        <SingleImagePicker
          title={strings('crno')}
          placeholder={strings('upload_office_license')}
          imageChooserText={strings('add_image')}
          cameraText={strings('add_image_from_camera')}
          imageText={strings('add_image_from_files')}
          imageUri={file && `${appConfig.s3Url}/verification-files/${file}`}
          indeterminateLoading={isUploading}
          onFileChoosen={send}
          onDeletePress={() => setFile('')}
        />
        <TarvikCheckbox value={hasAgreed} onValueChange={setHasAgreed}>
          {strings('office_agreement', { ...identity, cert_id })}
        </TarvikCheckbox>
      </ScrollView>
      <SubmitButton
        title={strings('submit')}
        disabled={!file || !hasAgreed || !cert_id}
        loading={isUploading || isPending}
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { height: 0.6 * Dimensions.deviceHeight },
  fields: { gap: 16, paddingVertical: 16 },
});
