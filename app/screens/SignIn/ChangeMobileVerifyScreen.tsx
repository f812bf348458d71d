import { requireResult } from '@/app/api/createWithoutDuplicates';
import { changePhone, updateChangePhone } from '@/app/api/users';
import { stripPhonePrefix, useLocalUsers } from '@/app/components/auth';
import { FormField, FormScreen, useForm, useShowSuccessAndLeaveForm } from '@/app/components/form';
import { captureException } from '@/app/core/crashReporting';
import { useAppRoute } from '@/app/core/navigation';
import { isFinalFailure } from '@/app/core/request';
import { neverSettleAfterSessionChange, trackTokenRefresh } from '@/app/core/session';
import { appStore } from '@/app/core/store';
import { refetchAndStoreUser, replaceTokenAndMergeUser, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { VerificationCodeField } from './VerificationCodeField';

const steps = ['ChangeMobileScreen', 'ChangeMobileVerifyScreen'] as const;

export function ChangeMobileVerifyScreen() {
  const { phone } = useAppRoute<'ChangeMobileVerifyScreen'>().params;
  const { user } = useUser();
  const { updateUserPhone } = useLocalUsers();
  const endForm = useShowSuccessAndLeaveForm(steps);

  const form = useForm({
    key: 'updateChangePhone',
    defaultValues: { vcode: '' },
    submit: async ({ vcode }) => {
      const formerPhone = String(user?.phone);
      const change = async () => {
        // An earlier try may have changed the phone number although its response was lost. Check the current
        // number first, because the server accepts each verification code only once.
        const currentPhone = String(
          requireResult(await neverSettleAfterSessionChange(refetchAndStoreUser())).phone,
        );
        if (stripPhonePrefix(currentPhone) !== stripPhonePrefix(phone)) {
          appStore.dispatch(
            replaceTokenAndMergeUser(await updateChangePhone({ phone: currentPhone, vcode })),
          );
        }
        return true;
      };
      const isChanged = await trackTokenRefresh(change()).catch((error) => {
        const message = isFinalFailure(error) ? strings('error_invalid_vcode') : error.message;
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
        {({ value, setFieldValue, errorMessage }) => (
          <VerificationCodeField
            title={strings('enter_verification_code')}
            value={value}
            onChange={setFieldValue}
            errorMessage={errorMessage}
            resendKey="changePhone"
            resend={() => changePhone({ nphone: phone })}
          />
        )}
      </FormField>
    </FormScreen>
  );
}
