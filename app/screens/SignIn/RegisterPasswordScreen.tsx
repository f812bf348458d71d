import { verify } from '@/app/api/users';
import { AuthScreenLayout, PhoneField, redirectIfAuth, useSignInAndNavigate } from '@/app/components/auth';
import { useForm } from '@/app/components/form';
import { logUserAction } from '@/app/core/analytics';
import { logAdjustEvent } from '@/app/core/attribution';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';
import { NewPasswordFields } from './NewPasswordFields';

function RegisterPassword() {
  const { phone, vcode } = useAppRoute<'RegisterPasswordScreen'>().params;
  const signIn = useSignInAndNavigate();

  const form = useForm({
    key: 'verify',
    defaultValues: { password: '', confirmation: '', vcode },
    reValidateMode: 'onSubmit',
    submit: async ({ password }) => {
      const account = await verify({ phone, vcode, pw: password });
      logAdjustEvent('sign_up', { method: 'phone' });
      logUserAction('sign_up', { method: 'phone' });
      await signIn(account, password, {
        returnTo: 'UpdateProfileScreen',
        returnToParams: { register: true },
      });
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
