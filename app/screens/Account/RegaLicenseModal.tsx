import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { addRegaUserId } from '@/app/api/users';
import { SubmitButton } from '@/app/components';
import { useVerifiedIdentity } from '@/app/components/auth/identity';
import { FormCheckbox, FormTextInput, useForm } from '@/app/components/form';
import { useAppNavigation } from '@/app/core/navigation';
import { isOnlyNumber } from '@/app/domain';
import { useCloseModal, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikTextInput, toast } from '@/ui-kit';

function LicenseForm() {
  const { data: identity } = useVerifiedIdentity();
  const closeModal = useCloseModal();
  const form = useForm({
    key: 'addRegaUserId',
    defaultValues: { id: '', hasAgreed: false },
    submit: async ({ id }) => {
      await addRegaUserId({ id });
      toast({ body: strings('request_sent') });
      closeModal();
    },
  });
  const { id, hasAgreed } = form.watch();

  return (
    <View>
      <View style={styles.fields}>
        <TarvikTextInput title={strings('id_number')} value={identity?.id ?? ''} editable={false} />
        <FormTextInput
          form={form}
          name="id"
          title={strings('license_Number')}
          placeholder={strings('license_Number')}
          keyboardType="number-pad"
        />
        <FormCheckbox form={form} name="hasAgreed">
          {strings('rega_license_note')}
        </FormCheckbox>
      </View>
      <SubmitButton
        title={strings('submit')}
        disabled={!isOnlyNumber(id) || !hasAgreed}
        loading={form.isBusy}
        onPress={form.submit}
      />
    </View>
  );
}

export function RegaLicenseModal() {
  const { navigate } = useAppNavigation();
  const { user, isIamVerified } = useUser();
  const isAllowed = Boolean(user) && isIamVerified;

  useEffect(() => {
    if (isAllowed) return;
    if (user) navigate('IAMLoginScreen', { desiredService: 'add_rega_id', returnTo: 'AccountScreen' });
    else navigate('LoginScreen', { returnTo: 'AccountScreen' });
  }, [isAllowed, user, navigate]);

  return isAllowed ? <LicenseForm /> : null;
}

const styles = StyleSheet.create({ fields: { gap: 16, paddingHorizontal: 20, paddingVertical: 16 } });
