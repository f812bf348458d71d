import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { setLogin } from '@/app/api/users';
import { logUserAction, logUserProperties } from '@/app/core/analytics';
import { logAdjustEvent } from '@/app/core/attribution';
import { noop } from '@/app/core/helpers';
import { type RouteName, useAppNavigation, useAppRoute, useIsCurrentScreen } from '@/app/core/navigation';
import { isValidPhone } from '@/app/domain';
import { loginToIntercomWithToken } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikButton, TarvikText, TarvikTextButton, toast } from '@/ui-kit';
import { useOrder } from '../useOrder';
import { AuthScreenLayout } from './AuthScreenLayout';
import { LocalUsersDrawer } from './LocalUsersDrawer';
import { addLocalUserAndLogin } from './localUsers';
import { PasswordField } from './PasswordField';
import { PhoneField } from './PhoneField';
import { redirectIfAuth } from './redirectIfAuth';
import { type ReturnSettings, returnAfterLogin } from './returnAfterLogin';
import { useAuthValidation } from './useAuthValidation';

function LoginForm({ returnTo }: { returnTo?: RouteName }) {
  const navigation = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  // The route may be any: the form also stands in the place of members' screens.
  const params = useAppRoute().params as ReturnSettings | undefined;
  const [phone, setPhone] = useState('');
  const [password, setPassword] = useState('');
  const passwordInput = useRef<TextInput>(null);

  const { errors, validate } = useAuthValidation(() => ({
    phone: isValidPhone(phone) ? undefined : strings('error_phone_number_invalid'),
    password: password.trim().length >= 6 ? undefined : strings('error_invalid_password'),
  }));

  const { order, isPending } = useOrder('setLogin', async () => {
    const answer = await setLogin({ phone, password });
    if (!answer?.token || !answer.user) return;
    const { token, user } = answer;
    const isShown = isCurrentScreen();
    // From here on this form is gone: a signed-in user is not shown a login.
    await addLocalUserAndLogin(user, password, token);
    logAdjustEvent('login', { method: 'phone' });
    logUserAction('login', { method: 'phone' });
    logUserProperties(user);
    loginToIntercomWithToken(token).catch(noop);
    toast({ body: strings('login_successfully') });
    if (isShown) returnAfterLogin(params ?? { returnTo });
  });

  const isIncomplete = !phone.trim() || !password.trim();
  const submit = () => {
    if (!isIncomplete && validate()) order();
  };

  return (
    <AuthScreenLayout title={strings('login')} subtitle={strings('login_subheadline_1')}>
      <PhoneField
        value={phone}
        onChangePhone={setPhone}
        errorMessage={errors.phone}
        autoComplete="username"
        nextInputRef={passwordInput}
      />
      <View>
        <PasswordField
          ref={passwordInput}
          value={password}
          onChangeText={setPassword}
          errorMessage={errors.password}
          autoComplete="current-password"
          onSubmitEditing={submit}
        />
        <TarvikTextButton
          title={strings('question_forgot_password')}
          onPress={() => navigation.navigate('ForgotPasswordFirstScreen')}
          containerStyle={styles.forgotten}
        />
      </View>
      <TarvikButton title={strings('login')} disabled={isIncomplete} loading={isPending} onPress={submit} />
      <TarvikText textAlign="center" customStyle={styles.or}>
        {strings('login_subheadline_2')}
      </TarvikText>
      <TarvikButton
        type="outline"
        title={strings('register')}
        onPress={() => navigation.navigate('RegisterScreen')}
      />
      <LocalUsersDrawer
        onPick={(pickedPhone, pickedPassword) => {
          setPhone(pickedPhone);
          if (pickedPassword !== undefined) setPassword(pickedPassword);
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
