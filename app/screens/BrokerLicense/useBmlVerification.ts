import { useState } from 'react';
import { verifyBmlLicense } from '@/app/api/users';
import { useSubmit } from '@/app/components';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import { toLatinDigits } from '@/ui-kit';

const successes = ['license_verified', 'license_exists'] as const;
type Success = (typeof successes)[number];

interface VerificationCallbacks {
  onLicenseSuccess: (result: Success) => void;
  onLicenseFailed: () => void;
}

/**
 * Manages the form that verifies a broker license. The user enters the link to the license's public page, and
 * the server checks this page.
 */
export function useBmlVerification({ onLicenseSuccess, onLicenseFailed }: VerificationCallbacks) {
  const [bmlUrl, setBmlUrl] = useState('');
  useMarkUnsavedInput(bmlUrl);
  const { submit, isPending, isSending } = useSubmit('verifyBmlLicense', async (url: string) => {
    const status = await verifyBmlLicense({ url }).catch(() => undefined);
    const result = successes.find((success) => success === status);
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
