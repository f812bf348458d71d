import { forgetPassword, updateForgetPassword } from '@/app/api/users';
import { AuthScreenLayout, PhoneField, redirectIfAuth } from '@/app/components/auth';
import { FormField, useForm } from '@/app/components/form';
import { navigationRef, resetToMap, useAppRoute, useIsCurrentScreen } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { login } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';
import { CodeField } from './CodeField';
import { NewPasswordFields } from './NewPasswordFields';

const entries = () => navigationRef.getRootState()?.routes.map(({ key }) => key) ?? [];

// Not tied to the form, which a signed-in user no longer sees. What the user opens
// in the meantime stays.
function returnToMapSoon() {
  const known = entries();
  setTimeout(() => {
    const now = entries();
    if (now.length > 1 && known.includes(String(now.at(-1)))) resetToMap();
  }, 1000);
}

function NewPassword() {
  const { phone } = useAppRoute<'ForgotPasswordSecondScreen'>().params;
  const dispatch = useAppDispatch();
  const isCurrentScreen = useIsCurrentScreen();

  const form = useForm({
    key: 'updateForgetPassword',
    defaultValues: { password: '', confirmation: '', vcode: '' },
    reValidateMode: 'onSubmit',
    submit: async ({ password, vcode }) => {
      const answer = await updateForgetPassword({ phone, vcode, pw: password });
      if (!answer) return;
      const isShown = isCurrentScreen();
      const { token, user } = answer;
      if (token && user) dispatch(login({ token, user }));
      if (isShown) returnToMapSoon();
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
