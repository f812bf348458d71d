import { useState } from 'react';
import { verifyBmlLicense } from '@/app/api/users';
import { useSubmit } from '@/app/components';
import { useUnsavedInput } from '@/app/core/navigation';
import { toLatinDigits } from '@/ui-kit';

const successes = ['license_verified', 'license_exists'] as const;
type Success = (typeof successes)[number];

interface Outcomes {
  onLicenseSuccess: (result: Success) => void;
  onLicenseFailed: () => void;
}

/** The address of a licence's public page, and what the server says of it. */
export function useBmlVerification({ onLicenseSuccess, onLicenseFailed }: Outcomes) {
  const [bmlUrl, setBmlUrl] = useState('');
  useUnsavedInput(bmlUrl);
  const { submit, isPending, isSending } = useSubmit('verifyBmlLicense', async (url: string) => {
    const answer = await verifyBmlLicense({ url }).catch(() => undefined);
    const result = successes.find((success) => success === answer);
    if (result) onLicenseSuccess(result);
    else onLicenseFailed();
  });

  return {
    bmlUrl,
    setBmlUrl,
    isLoading: isPending,
    isSending,
    verifyUrl: () => bmlUrl && submit(toLatinDigits(bmlUrl)),
  };
}
