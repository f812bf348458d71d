import { useEffect, useState } from 'react';
import { onSmsMessage } from '@/platform/smsCode';

// The last code of six digits that came by SMS since the screen opened.
export function useOTPFromSMS() {
  const [code, setCode] = useState<string>();

  useEffect(
    () =>
      onSmsMessage((text) => {
        const digits = /\d+/.exec(text)?.[0];
        if (digits?.length === 6) setCode(digits);
      }),
    [],
  );
  return code;
}
