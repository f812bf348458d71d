/*
 * Shows the code input for verification and fills it from two sources, typing and a code received
 * by SMS. Both end in `onChange`, so the parent owns the value and no copy is kept here. A press
 * on resend runs `resend` through `useSubmit` under `resendKey`.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSubmit } from '@/app/components';
import { useOTPFromSMS } from '@/app/components/auth';
import { useGetIsCurrentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { OTPInput } from '@/ui-kit';

interface VerificationCodeFieldProps {
  title?: string;
  value: string;
  onChange: (code: string) => void;
  errorMessage?: string;
  resendKey: string;
  resend: () => Promise<unknown>;
}

export function VerificationCodeField({
  title = strings('verification_code'),
  value,
  onChange,
  errorMessage,
  resendKey,
  resend,
}: VerificationCodeFieldProps) {
  const receivedCode = useOTPFromSMS();
  const isCurrentScreen = useGetIsCurrentScreen();
  const { submit } = useSubmit(resendKey, resend);

  // Enters the code from the SMS, unless another screen is open.
  const fillIn = useEffectEvent((code: string) => {
    if (isCurrentScreen()) onChange(code);
  });
  // Runs again when `receivedCode` changes. `fillIn` is an effect event, so a new `onChange` from
  // the parent doesn't write the same code over the user's corrections.
  useEffect(() => {
    if (receivedCode) fillIn(receivedCode);
  }, [receivedCode]);

  return (
    <OTPInput
      title={title}
      value={value}
      onChangeValue={onChange}
      errorMessage={errorMessage}
      background="gray"
      waitTimeSec={120}
      resendText={strings('resend_verification_code')}
      onResendPress={submit}
      containerStyle={{ marginBottom: 24 }}
    />
  );
}
