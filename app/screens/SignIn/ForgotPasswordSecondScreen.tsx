import { forgetPassword, updateForgetPassword } from '@/app/api/users';
import { AuthScreenLayout, PhoneField, redirectIfAuth } from '@/app/components/auth';
import { FormField, useForm } from '@/app/components/form';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { loginAndFetchUser } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';
import { NewPasswordFields } from './NewPasswordFields';
import { VerificationCodeField } from './VerificationCodeField';

function NewPassword() {
  const { phone } = useAppRoute<'ForgotPasswordSecondScreen'>().params;
  const { resetToMap } = useAppNavigation();

  const form = useForm({
    key: 'updateForgetPassword',
    defaultValues: { password: '', confirmation: '', vcode: '' },
    reValidateMode: 'onSubmit',
    submit: async ({ password, vcode }) => {
      const { token, user } = await updateForgetPassword({ phone, vcode, pw: password });
      // Signing in closes the screens for guests, and returns to the screen that asked the user to sign in.
      if (token && user) loginAndFetchUser({ token, user });
      else resetToMap();
    },
  });
  const { password, confirmation, vcode } = form.watch();

  return (
    <AuthScreenLayout form={form} title={strings('reset_password')} subtitle={strings('login_subheadline_1')}>
      <PhoneField value={phone} editable={false} />
      <NewPasswordFields form={form} />
      <FormField form={form} name="vcode">
        {(code) => (
          <VerificationCodeField
            value={code.value}
            onChange={code.setFieldValue}
            resendKey="forgetPassword"
            resend={() => forgetPassword(phone)}
          />
        )}
      </FormField>
      <TarvikButton
        title={strings('reset_password')}
        disabled={!password.trim() || !confirmation.trim() || vcode.length < 6}
        loading={form.isBusy}
        onPress={form.submit}
      />
    </AuthScreenLayout>
  );
}

export const ForgotPasswordSecondScreen = redirectIfAuth(NewPassword);
