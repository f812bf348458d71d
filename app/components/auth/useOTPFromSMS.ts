import { useEffect, useState } from 'react';
import { onSmsMessage } from '@/platform/smsCode';

/** The last code of this many digits that came by SMS since the screen opened. */
export function useOTPFromSMS(length = 6) {
  const [code, setCode] = useState<string>();

  useEffect(
    () =>
      onSmsMessage((text) => {
        const digits = /\d+/.exec(text)?.[0];
        if (digits?.length === length) setCode(digits);
      }),
    [length],
  );
  return code;
}
