import { useEffect, useId, useState } from 'react';
import { getIAMUri, type IamService } from '@/app/api/users';
import { AppLayout } from '@/app/components/AppLayout';
import { WebPage } from '@/app/components/WebPage';
import { useIsScreenCovered } from '@/app/core/navigation';
import { parseBoolean } from '@/app/core/parsers';
import { defineStorageKey, getFromStorage, setInStorage } from '@/app/core/storage';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { Loader } from '@/ui-kit';
import { IdentityNumberForm } from './IdentityNumberForm';

const firstAttemptKey = defineStorageKey('IS_FIRST_IAM_ATTEMPT', parseBoolean, true);

async function consumeFirstAttempt() {
  const isFirst = await getFromStorage(firstAttemptKey);
  if (isFirst) setInStorage(firstAttemptKey, false);
  return isFirst;
}

/**
 * Fetches the URL of the identity service, once for each visit. The URL must not change while the user is on
 * the web page.
 */
function useIdentityServiceUrl(desiredService?: IamService) {
  const visit = useId();
  return useSignedInQuery({
    queryKey: ['getIAMUri', desiredService, visit],
    queryFn: async () => {
      const address = await getIAMUri(desiredService);
      if (!address) throw new Error('The response contains no URL');
      return address;
    },
    staleTime: Number.POSITIVE_INFINITY,
    meta: { isFetchedOnce: true },
    gcTime: 0,
  });
}

interface IdentityWebPageProps {
  desiredService?: IamService;
  onAddress: (address: string) => void;
}

/**
 * Shows the web page of the identity service. From the second attempt on a device, the user must first enter
 * an ID number, which the server checks.
 */
export function IdentityWebPage({ desiredService, onAddress }: IdentityWebPageProps) {
  const { data: address, isLoading } = useIdentityServiceUrl(desiredService);
  const [canContinue, setCanContinue] = useState<boolean>();
  const isCovered = useIsScreenCovered();

  useEffect(() => {
    consumeFirstAttempt().then(setCanContinue);
  }, []);

  if (isLoading) return <Loader overlay />;
  if (canContinue === false) return <IdentityNumberForm onAccepted={() => setCanContinue(true)} />;
  const title = strings('VERIFY_IAM_SCREEN');
  return (
    <AppLayout headerText={title}>
      {canContinue && address ? (
        <WebPage
          key={address}
          uri={address}
          title={title}
          isPrivate
          canOpenOtherApps={!isCovered}
          onUrlChange={onAddress}
          loader={<Loader overlay />}
        />
      ) : (
        <Loader overlay />
      )}
    </AppLayout>
  );
}
