import { changePhone } from '@/app/api/users';
import { checkAuth } from '@/app/components/auth';
import { FormPhoneInput, FormScreen, useForm } from '@/app/components/form';
import { useAppNavigation } from '@/app/core/navigation';
import { isValidPhone } from '@/app/domain';
import { strings } from '@/app/texts';
import { TarvikTextInput } from '@/ui-kit';

function ChangeMobile() {
  const { navigate } = useAppNavigation();
  const form = useForm({
    key: 'changePhone',
    defaultValues: { phone: '' },
    submit: async ({ phone }) => {
      await changePhone({ nphone: phone });
      navigate('ChangeMobileVerifyScreen', { phone });
    },
  });
  const isValid = isValidPhone(form.watch('phone'));

  return (
    <FormScreen form={form} title={strings('change_phone')} disabled={!isValid}>
      <FormPhoneInput
        form={form}
        name="phone"
        as={TarvikTextInput}
        title={strings('hint_new_phone')}
        keyboardType="phone-pad"
        autoComplete="tel"
        onSubmitEditing={() => isValid && form.submit()}
      />
    </FormScreen>
  );
}

export const ChangeMobileScreen = checkAuth(ChangeMobile);
