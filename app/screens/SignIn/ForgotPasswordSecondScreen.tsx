import { useState } from 'react';
import { forgetPassword, updateForgetPassword } from '@/app/api/users';
import { useOrder } from '@/app/components';
import { AuthScreenLayout, PhoneField, redirectIfAuth, useAuthValidation } from '@/app/components/auth';
import { navigationRef, resetToMap, useAppRoute, useIsCurrentScreen } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { login } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';
import { CodeField } from './CodeField';
import { NewPasswordFields } from './NewPasswordFields';
import { validationRule } from './validationRule';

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
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [vcode, setVcode] = useState('');
  const { errors, validate } = useAuthValidation(() => validationRule(password, confirmation));

  const { order, isPending } = useOrder('updateForgetPassword', async () => {
    const answer = await updateForgetPassword({ phone, vcode, pw: password });
    if (!answer) return;
    const isShown = isCurrentScreen();
    const { token, user } = answer;
    if (token && user) dispatch(login({ token, user }));
    if (isShown) returnToMapSoon();
  });

  const isIncomplete = !password.trim() || !confirmation.trim() || vcode.length < 6;
  const submit = () => {
    if (!isIncomplete && validate()) order();
  };

  return (
    <AuthScreenLayout title={strings('reset_password')} subtitle={strings('login_subheadline_1')}>
      <PhoneField value={phone} />
      <NewPasswordFields
        password={password}
        onChangePassword={setPassword}
        confirmation={confirmation}
        onChangeConfirmation={setConfirmation}
        errors={errors}
        onSubmit={submit}
      />
      <CodeField
        value={vcode}
        onChange={setVcode}
        resendKey="forgetPassword"
        resend={() => forgetPassword(phone)}
      />
      <TarvikButton
        title={strings('reset_password')}
        disabled={isIncomplete}
        loading={isPending}
        onPress={submit}
      />
    </AuthScreenLayout>
  );
}

export const ForgotPasswordSecondScreen = redirectIfAuth(NewPassword);
