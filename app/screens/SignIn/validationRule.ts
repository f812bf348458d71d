import { strings } from '@/app/texts';

const isShort = (text: string) => text.trim().length < 6;

/** Compared as typed: a blank at the end is a part of the password. */
export function validationRule(password: string, confirmation: string) {
  const tooShort = strings('error_password_too_short');
  const differs = strings('error_password_confirmation_doesnt_match');
  return {
    password: isShort(password) ? tooShort : undefined,
    passwordConfirmation: confirmation !== password ? differs : isShort(confirmation) ? tooShort : undefined,
  };
}
