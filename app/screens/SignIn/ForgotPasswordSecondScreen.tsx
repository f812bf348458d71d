import { forgetPassword, updateForgetPassword } from '@/app/api/users';
import { AuthScreenLayout, PhoneField, redirectIfAuth } from '@/app/components/auth';
import { FormField, useForm } from '@/app/components/form';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { login } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';
import { CodeField } from './CodeField';
import { NewPasswordFields } from './NewPasswordFields';

function NewPassword() {
  const { phone } = useAppRoute<'ForgotPasswordSecondScreen'>().params;
  const dispatch = useAppDispatch();
  const { resetToMap } = useAppNavigation();

  const form = useForm({
    key: 'updateForgetPassword',
    defaultValues: { password: '', confirmation: '', vcode: '' },
    reValidateMode: 'onSubmit',
    submit: async ({ password, vcode }) => {
      const { token, user } = await updateForgetPassword({ phone, vcode, pw: password });
      // The login takes the guests' pages away, down to the one that has asked for it.
      if (token && user) dispatch(login({ token, user }));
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
          <CodeField
            value={code.value}
            onChange={code.change}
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
