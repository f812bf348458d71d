import { useState } from 'react';
import { changePhone, updateChangePhone } from '@/app/api/users';
import { useOrder } from '@/app/components';
import { useLocalUsers } from '@/app/components/auth';
import { captureException } from '@/app/core/crashReporting';
import { pause } from '@/app/core/login';
import { resetToMap, useAppRoute } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { login, logout, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { CodeField } from './CodeField';
import { FormScreen } from './FormScreen';

const SIGN_IN_DELAY = 1000;

// The account has moved by now. The device follows, although this form is gone.
async function signInAgain(account: Parameters<typeof login>[0], updateRememberedUser: () => Promise<void>) {
  resetToMap();
  appStore.dispatch(logout());
  await pause(SIGN_IN_DELAY);
  toast({ body: strings('successful_update_phone') });
  appStore.dispatch(login(account));
  updateRememberedUser().catch(captureException);
}

export function ChangeMobileVerifyScreen() {
  const { phone } = useAppRoute<'ChangeMobileVerifyScreen'>().params;
  const { user } = useUser();
  const { updateUserPhone } = useLocalUsers();
  const [vcode, setVcode] = useState('');
  const [refusal, setRefusal] = useState('');

  const { order, isPending } = useOrder('updateChangePhone', async () => {
    if (!user) return;
    const formerPhone = String(user.phone);
    const answer = await updateChangePhone({ phone: formerPhone, vcode }).catch(() => undefined);
    if (!answer?.token || !answer.user) return setRefusal(strings('error_invalid_vcode'));
    // The answer's record is shorter than the user's own.
    const account = { token: answer.token, user: { ...user, ...answer.user } };
    await signInAgain(account, () => updateUserPhone(formerPhone, phone));
  });

  return (
    <FormScreen
      title={strings('change_phone')}
      submit={{ title: strings('save'), disabled: !vcode, loading: isPending, onPress: order }}
    >
      <CodeField
        title={strings('enter_verification_code')}
        value={vcode}
        onChange={(code) => {
          setVcode(code);
          setRefusal('');
        }}
        errorMessage={refusal}
        resendKey="changePhone"
        resend={() => changePhone({ nphone: phone })}
      />
    </FormScreen>
  );
}
