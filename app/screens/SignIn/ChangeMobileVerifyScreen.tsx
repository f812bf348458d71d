import { requireResult } from '@/app/api/createOnce';
import { changePhone, updateChangePhone } from '@/app/api/users';
import { accountOf, useLocalUsers } from '@/app/components/auth';
import { FormField, FormScreen, useEndForm, useForm } from '@/app/components/form';
import { captureException } from '@/app/core/crashReporting';
import { useAppRoute } from '@/app/core/navigation';
import { isRejection } from '@/app/core/request';
import { dropOnSessionChange, trackTokenRefresh } from '@/app/core/session';
import { appStore } from '@/app/core/store';
import { readUserAnew, replaceLogin, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { CodeField } from './CodeField';

const steps = ['ChangeMobileScreen', 'ChangeMobileVerifyScreen'] as const;

export function ChangeMobileVerifyScreen() {
  const { phone } = useAppRoute<'ChangeMobileVerifyScreen'>().params;
  const { user } = useUser();
  const { updateUserPhone } = useLocalUsers();
  const endForm = useEndForm(steps);

  const form = useForm({
    key: 'updateChangePhone',
    defaultValues: { vcode: '' },
    submit: async ({ vcode }) => {
      const formerPhone = String(user?.phone);
      const change = async () => {
        // A code counts once: the number may be changed already, and only the answer lost.
        const known = String(requireResult(await dropOnSessionChange(readUserAnew())).phone);
        if (accountOf(known) !== accountOf(phone)) {
          appStore.dispatch(replaceLogin(await updateChangePhone({ phone: known, vcode })));
        }
        return true;
      };
      const isChanged = await trackTokenRefresh(change()).catch((error) => {
        const message = isRejection(error) ? strings('error_invalid_vcode') : error.message;
        form.setError('vcode', { message });
      });
      if (!isChanged) return;
      updateUserPhone(formerPhone, phone).catch(captureException);
      endForm('successful_update_phone');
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
