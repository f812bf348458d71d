import { changePhone, updateChangePhone } from '@/app/api/users';
import { useLocalUsers } from '@/app/components/auth';
import { FormField, FormScreen, useForm } from '@/app/components/form';
import { captureException } from '@/app/core/crashReporting';
import { pause } from '@/app/core/login';
import { resetToMap, useAppRoute } from '@/app/core/navigation';
import { orRefused } from '@/app/core/request';
import { appStore } from '@/app/core/store';
import { login, logout, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { CodeField } from './CodeField';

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

  const form = useForm({
    key: 'updateChangePhone',
    defaultValues: { vcode: '' },
    submit: async ({ vcode }) => {
      if (!user) return;
      const formerPhone = String(user.phone);
      const answer = await orRefused(updateChangePhone({ phone: formerPhone, vcode }), undefined);
      if (!answer?.token || !answer.user) {
        form.setError('vcode', { message: strings('error_invalid_vcode') });
        return;
      }
      // The answer's record is shorter than the user's own.
      const account = { token: answer.token, user: { ...user, ...answer.user } };
      await signInAgain(account, () => updateUserPhone(formerPhone, answer.user.phone));
    },
  });

  return (
    <FormScreen
      form={form}
      title={strings('change_phone')}
      submitTitle={strings('save')}
      disabled={!form.watch('vcode')}
    >
      <FormField form={form} name="vcode">
        {({ value, change, errorMessage }) => (
          <CodeField
            title={strings('enter_verification_code')}
            value={value}
            onChange={change}
            errorMessage={errorMessage}
            resendKey="changePhone"
            resend={() => changePhone({ nphone: phone })}
          />
        )}
      </FormField>
    </FormScreen>
  );
}
