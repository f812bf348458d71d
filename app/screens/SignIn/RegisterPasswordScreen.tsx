import { verify } from '@/app/api/users';
import { AuthScreenLayout, PhoneField, redirectIfAuth, useLocalUsers } from '@/app/components/auth';
import { useForm } from '@/app/components/form';
import { logUserAction } from '@/app/core/analytics';
import { logAdjustEvent } from '@/app/core/attribution';
import { navigate, useAppRoute, useIsCurrentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';
import { NewPasswordFields } from './NewPasswordFields';

function RegisterPassword() {
  const { phone, vcode } = useAppRoute<'RegisterPasswordScreen'>().params;
  const isCurrentScreen = useIsCurrentScreen();
  const { addLocalUserAndLogin } = useLocalUsers();

  const form = useForm({
    key: 'verify',
    defaultValues: { password: '', confirmation: '', vcode },
    reValidateMode: 'onSubmit',
    submit: async ({ password }) => {
      const answer = await verify({ phone, vcode, pw: password });
      if (!answer?.token || !answer.user) return;
      const isShown = isCurrentScreen();
      logAdjustEvent('sign_up', { method: 'phone' });
      logUserAction('sign_up', { method: 'phone' });
      // The guests' screens below begin to leave here; what is opened next stays.
      await addLocalUserAndLogin(answer.user, password, answer.token);
      if (isShown) navigate('UpdateProfileScreen', { register: true });
    },
  });

  return (
    <AuthScreenLayout
      form={form}
      title={strings('verify_phone_number')}
      subtitle={strings('login_subheadline_1')}
    >
      <PhoneField value={phone} editable={false} />
      <NewPasswordFields form={form} />
      <TarvikButton
        title={strings('next')}
        disabled={!form.watch('password').trim() || !form.watch('confirmation').trim()}
        loading={form.isBusy}
        onPress={form.submit}
      />
    </AuthScreenLayout>
  );
}

export const RegisterPasswordScreen = redirectIfAuth(RegisterPassword);
