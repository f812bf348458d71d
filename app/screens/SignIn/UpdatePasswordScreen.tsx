import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { changePassword } from '@/app/api/users';
import { useOrder } from '@/app/components';
import { checkAuth, useAuthValidation, useLocalUsers } from '@/app/components/auth';
import { captureException } from '@/app/core/crashReporting';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing, TarvikTextInput, toast } from '@/ui-kit';
import { FormScreen } from './FormScreen';

const masked = {
  secureTextEntry: true,
  autoCapitalize: 'none',
  autoCorrect: false,
  spellCheck: false,
  containerStyle: spacing.mb5,
} as const;

// Blanks count here: what was typed is the password.
const lengthError = (password: string) =>
  password.length < 6 ? strings('error_password_too_short') : undefined;

function UpdatePassword() {
  const navigation = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const { user } = useUser();
  const { addLocalUserAndLogin } = useLocalUsers();
  const [current, setCurrent] = useState('');
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const passwordInput = useRef<TextInput>(null);
  const confirmationInput = useRef<TextInput>(null);

  const { errors, validate } = useAuthValidation(() => ({
    currentPassword: lengthError(current),
    newPassword: lengthError(password),
    passwordConfirmation:
      confirmation === password ? undefined : strings('error_password_confirmation_doesnt_match'),
  }));

  const { order, isPending } = useOrder('changePassword', async () => {
    const answer = await changePassword({ phone: String(user?.phone), pw: current, npw: password });
    if (!answer?.token || !answer.user) return;
    // The old login may be void by now: the next screen must ask with the new one.
    await addLocalUserAndLogin(answer.user, password, answer.token).catch(captureException);
    toast({ body: strings('password_updated') });
    if (isCurrentScreen()) navigation.navigate('AccountScreen');
  });

  const isIncomplete = !current || !password || !confirmation;
  const submit = () => {
    if (!isIncomplete && validate()) order();
  };

  return (
    <FormScreen
      title={strings('change_password')}
      submit={{ title: strings('save'), disabled: isIncomplete, loading: isPending, onPress: submit }}
    >
      <TarvikTextInput
        {...masked}
        title={strings('hint_old_password')}
        autoComplete="current-password"
        value={current}
        onChangeText={setCurrent}
        errorMessage={errors.currentPassword}
        nextInputRef={passwordInput}
      />
      <TarvikTextInput
        {...masked}
        ref={passwordInput}
        title={strings('hint_new_password')}
        autoComplete="new-password"
        value={password}
        onChangeText={setPassword}
        errorMessage={errors.newPassword}
        nextInputRef={confirmationInput}
      />
      <TarvikTextInput
        {...masked}
        ref={confirmationInput}
        title={strings('hint_password_confirm')}
        autoComplete="new-password"
        value={confirmation}
        onChangeText={setConfirmation}
        errorMessage={errors.passwordConfirmation}
        onSubmitEditing={submit}
      />
    </FormScreen>
  );
}

export const UpdatePasswordScreen = checkAuth(UpdatePassword, 'MapScreen');
