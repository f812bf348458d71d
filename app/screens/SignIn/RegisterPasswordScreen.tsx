import { useState } from 'react';
import { verify } from '@/app/api/users';
import { useOrder } from '@/app/components';
import {
  AuthScreenLayout,
  PhoneField,
  redirectIfAuth,
  useAuthValidation,
  useLocalUsers,
} from '@/app/components/auth';
import { logUserAction } from '@/app/core/analytics';
import { logAdjustEvent } from '@/app/core/attribution';
import { navigate, useAppRoute, useIsCurrentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';
import { NewPasswordFields } from './NewPasswordFields';
import { validationRule } from './validationRule';

function RegisterPassword() {
  const { phone, vcode } = useAppRoute<'RegisterPasswordScreen'>().params;
  const isCurrentScreen = useIsCurrentScreen();
  const { addLocalUserAndLogin } = useLocalUsers();
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const { errors, validate } = useAuthValidation(() => validationRule(password, confirmation));

  const { order, isPending } = useOrder('verify', async () => {
    const answer = await verify({ phone, vcode, pw: password });
    if (!answer?.token || !answer.user) return;
    const isShown = isCurrentScreen();
    logAdjustEvent('sign_up', { method: 'phone' });
    logUserAction('sign_up', { method: 'phone' });
    // The guests' screens below begin to leave here; what is opened next stays.
    await addLocalUserAndLogin(answer.user, password, answer.token);
    if (isShown) navigate('UpdateProfileScreen', { register: true });
  });

  const isIncomplete = !password.trim() || !confirmation.trim();
  const submit = () => {
    if (!isIncomplete && validate()) order();
  };

  return (
    <AuthScreenLayout title={strings('verify_phone_number')} subtitle={strings('login_subheadline_1')}>
      <PhoneField value={phone} />
      <NewPasswordFields
        password={password}
        onChangePassword={setPassword}
        confirmation={confirmation}
        onChangeConfirmation={setConfirmation}
        errors={errors}
        onSubmit={submit}
      />
      <TarvikButton title={strings('next')} disabled={isIncomplete} loading={isPending} onPress={submit} />
    </AuthScreenLayout>
  );
}

export const RegisterPasswordScreen = redirectIfAuth(RegisterPassword);
