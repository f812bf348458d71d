import { changePassword } from '@/app/api/users';
import { checkAuth, useLocalUsers } from '@/app/components/auth';
import { FormScreen, FormTextInput, useForm, useShowSuccessAndLeaveForm } from '@/app/components/form';
import { captureException } from '@/app/core/crashReporting';
import { useAppNavigation } from '@/app/core/navigation';
import { trackTokenRefresh } from '@/app/core/session';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing } from '@/ui-kit';

const passwordInputProps = {
  secureTextEntry: true,
  autoCapitalize: 'none',
  autoCorrect: false,
  spellCheck: false,
  containerStyle: spacing.mb5,
} as const;

// Checks the password without trimming, because spaces are part of the password.
const getPasswordError = (password: string) => password.length < 6 && strings('error_password_too_short');

function UpdatePassword() {
  const navigation = useAppNavigation();
  const endForm = useShowSuccessAndLeaveForm();
  const { user } = useUser();
  const { addLocalUserAndLogin } = useLocalUsers();

  const form = useForm({
    key: 'changePassword',
    defaultValues: { current: '', password: '', confirmation: '' },
    reValidateMode: 'onSubmit',
    submit: async ({ current, password }) => {
      const phone = String(user?.phone);
      const change = async () => {
        const account = await changePassword({ phone, pw: current, npw: password });
        await addLocalUserAndLogin(account.user, password, account.token).catch(captureException);
      };
      await trackTokenRefresh(change());
      endForm('password_updated', () => navigation.navigate('AccountScreen'));
    },
  });

  return (
    <FormScreen
      form={form}
      title={strings('change_password')}
      submitTitle={strings('save')}
      disabled={Object.values(form.watch()).includes('')}
    >
      <FormTextInput
        {...passwordInputProps}
        form={form}
        name="current"
        title={strings('hint_old_password')}
        autoComplete="current-password"
        check={getPasswordError}
      />
      <FormTextInput
        {...passwordInputProps}
        form={form}
        name="password"
        title={strings('hint_new_password')}
        autoComplete="new-password"
        check={getPasswordError}
      />
      <FormTextInput
        {...passwordInputProps}
        form={form}
        name="confirmation"
        title={strings('hint_password_confirm')}
        autoComplete="new-password"
        check={(confirmation, { password }) =>
          confirmation !== password && strings('error_password_confirmation_doesnt_match')
        }
        onSubmitEditing={form.submit}
      />
    </FormScreen>
  );
}

export const UpdatePasswordScreen = checkAuth(UpdatePassword, 'MapScreen');
