import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { PasswordField } from '@/app/components/auth';
import { strings } from '@/app/texts';
import type { validationRule } from './validationRule';

interface NewPasswordFieldsProps {
  password: string;
  onChangePassword: (text: string) => void;
  confirmation: string;
  onChangeConfirmation: (text: string) => void;
  errors: Partial<ReturnType<typeof validationRule>>;
  onSubmit: () => void;
}

export function NewPasswordFields(props: NewPasswordFieldsProps) {
  const confirmationInput = useRef<TextInput>(null);
  return (
    <>
      <PasswordField
        value={props.password}
        onChangeText={props.onChangePassword}
        errorMessage={props.errors.password}
        nextInputRef={confirmationInput}
      />
      <PasswordField
        ref={confirmationInput}
        title={strings('hint_password_confirm')}
        value={props.confirmation}
        onChangeText={props.onChangeConfirmation}
        errorMessage={props.errors.passwordConfirmation}
        onSubmitEditing={props.onSubmit}
      />
    </>
  );
}
