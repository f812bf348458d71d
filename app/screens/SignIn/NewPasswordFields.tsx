import { PasswordField } from '@/app/components/auth';
import { type Form, FormTextInput } from '@/app/components/form';
import { strings } from '@/app/texts';

interface NewPasswordFieldsProps {
  form: Form<{ password: string; confirmation: string; vcode: string }>;
}

const getPasswordError = (text: string) => text.trim().length < 6 && strings('error_password_too_short');

export function NewPasswordFields({ form }: NewPasswordFieldsProps) {
  return (
    <>
      <FormTextInput form={form} name="password" as={PasswordField} check={getPasswordError} />
      <FormTextInput
        form={form}
        name="confirmation"
        as={PasswordField}
        title={strings('hint_password_confirm')}
        // Compares the exact texts, because a space at the end is part of the password.
        check={(confirmation, { password }) =>
          confirmation === password
            ? getPasswordError(confirmation)
            : strings('error_password_confirmation_doesnt_match')
        }
        onSubmitEditing={form.submit}
      />
    </>
  );
}
