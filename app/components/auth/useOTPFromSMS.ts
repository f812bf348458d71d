import { useEffect, useState } from 'react';
import { extractVerificationNumber } from '@/app/core/helpers';
import { onSmsMessage } from '@/platform/smsCode';

/** The last code of this many digits that came by SMS since the screen opened. */
export function useOTPFromSMS(length = 6) {
  const [code, setCode] = useState<string>();

  useEffect(
    () =>
      onSmsMessage((text) => {
        const digits = extractVerificationNumber(text);
        if (digits?.length === length) setCode(digits);
      }),
    [length],
  );
  return code;
}
