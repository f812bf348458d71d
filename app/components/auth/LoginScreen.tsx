import { StyleSheet, View } from 'react-native';
import { setLogin } from '@/app/api/users';
import { logUserAction, logUserProperties } from '@/app/core/analytics';
import { logAdjustEvent } from '@/app/core/attribution';
import { noop } from '@/app/core/helpers';
import { type RouteName, useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { loginToIntercomWithToken } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikButton, TarvikText, TarvikTextButton, toast } from '@/ui-kit';
import { FormPhoneInput, FormTextInput, useForm } from '../form';
import { AuthScreenLayout } from './AuthScreenLayout';
import { getPhoneError } from './getPhoneError';
import { LocalUsersDrawer } from './LocalUsersDrawer';
import type { AfterSignInTarget } from './navigateAfterSignIn';
import { PasswordField } from './PasswordField';
import { PhoneField } from './PhoneField';
import { redirectIfAuth } from './redirectIfAuth';
import { useSignInAndNavigate } from './useSignInAndNavigate';

interface LoginFormProps {
  returnTo?: RouteName;
  /** If true, no other screen opens after sign-in. */
  staysOnScreen?: boolean;
}

function LoginForm({ returnTo, staysOnScreen }: LoginFormProps) {
  const navigation = useAppNavigation();
  const signIn = useSignInAndNavigate();
  // If a guest opens a screen that requires sign-in, this form is shown in place of the screen. The params
  // are then those of the requested screen.
  const params = useAppRoute().params as AfterSignInTarget | undefined;

  const form = useForm({
    key: 'setLogin',
    defaultValues: { phone: '', password: '' },
    reValidateMode: 'onSubmit',
    submit: async ({ phone, password }) => {
      const account = await setLogin({ phone, password }).catch((error) => {
        form.fieldRegistry.focusFirst((name) => name === 'password');
        throw error;
      });
      await signIn(account, password, staysOnScreen ? undefined : (params ?? { returnTo }));
      logAdjustEvent('login', { method: 'phone' });
      logUserAction('login', { method: 'phone' });
      logUserProperties(account.user);
      loginToIntercomWithToken(account.token).catch(noop);
      toast({ body: strings('login_successfully') });
    },
  });

  return (
    <AuthScreenLayout form={form} title={strings('login')} subtitle={strings('login_subheadline_1')}>
      <FormPhoneInput
        form={form}
        name="phone"
        as={PhoneField}
        autoComplete="username"
        check={getPhoneError}
      />
      <View>
        <FormTextInput
          form={form}
          name="password"
          as={PasswordField}
          autoComplete="current-password"
          check={(password) => password.trim().length < 6 && strings('error_invalid_password')}
          onSubmitEditing={form.submit}
        />
        <TarvikTextButton
          title={strings('question_forgot_password')}
          onPress={() => navigation.navigate('ForgotPasswordFirstScreen')}
          containerStyle={styles.forgotten}
        />
      </View>
      <TarvikButton
        title={strings('login')}
        disabled={!form.watch('phone').trim() || !form.watch('password').trim()}
        loading={form.isBusy}
        onPress={form.submit}
      />
      <TarvikText textAlign="center" customStyle={styles.or}>
        {strings('login_subheadline_2')}
      </TarvikText>
      <TarvikButton
        type="outline"
        title={strings('register')}
        onPress={() => navigation.navigate('RegisterScreen')}
      />
      <LocalUsersDrawer
        onPick={(phone, password) => {
          form.setValue('phone', phone);
          if (password !== undefined) form.setValue('password', password);
        }}
      />
    </AuthScreenLayout>
  );
}

export const LoginScreen = redirectIfAuth(LoginForm);

const styles = StyleSheet.create({
  forgotten: { position: 'absolute', top: 0, end: 0 },
  or: { marginVertical: 20 },
});
