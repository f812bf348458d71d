import { useEffect, useState } from 'react';
import { extractVerificationNumber } from '@/app/core/helpers';
import { onSecurityCodeSms } from '@/platform/smsCode';

/** Returns the last code with `length` digits that has arrived by SMS since the screen was opened. */
export function useOTPFromSMS(length = 6) {
  const [code, setCode] = useState<string>();

  useEffect(
    () =>
      onSecurityCodeSms((text) => {
        const digits = extractVerificationNumber(text);
        if (digits?.length === length) setCode(digits);
      }),
    [length],
  );
  return code;
}
