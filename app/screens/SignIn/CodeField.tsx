import { useEffect, useEffectEvent } from 'react';
import { useSubmit } from '@/app/components';
import { useOTPFromSMS } from '@/app/components/auth';
import { useIsCurrentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { OTPInput } from '@/ui-kit';

interface CodeFieldProps {
  title?: string;
  value: string;
  onChange: (code: string) => void;
  errorMessage?: string;
  resendKey: string;
  resend: () => Promise<unknown>;
}

export function CodeField({
  title = strings('verification_code'),
  value,
  onChange,
  errorMessage,
  resendKey,
  resend,
}: CodeFieldProps) {
  const received = useOTPFromSMS();
  const isCurrentScreen = useIsCurrentScreen();
  const { submit } = useSubmit(resendKey, resend);

  // A message that comes while a later screen is open is not for this one.
  const takeOver = useEffectEvent((code: string) => {
    if (isCurrentScreen()) onChange(code);
  });
  useEffect(() => {
    if (received) takeOver(received);
  }, [received]);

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
