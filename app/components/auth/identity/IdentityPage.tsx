import { useEffect, useId, useState } from 'react';
import { getIAMUri, type IamService } from '@/app/api/users';
import { AppLayout } from '@/app/components/AppLayout';
import { WebPage } from '@/app/components/WebPage';
import { aFlag } from '@/app/core/shapes';
import { getFromStorage, setInStorage, storageKey } from '@/app/core/storage';
import { useOwnQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { Loader } from '@/ui-kit';
import { IdentityNumberForm } from './IdentityNumberForm';

const firstAttemptKey = storageKey('IS_FIRST_IAM_ATTEMPT', aFlag, true);

async function takeFirstAttempt() {
  const isFirst = await getFromStorage(firstAttemptKey);
  if (isFirst) setInStorage(firstAttemptKey, false);
  return isFirst;
}

/** The address that this visit fetches. It never changes while the page is in use. */
function useAddress(desiredService?: IamService) {
  const visit = useId();
  return useOwnQuery({
    queryKey: ['getIAMUri', desiredService, visit],
    queryFn: async () => {
      const address = await getIAMUri(desiredService);
      if (!address) throw new Error('The answer lacks the address');
      return address;
    },
    staleTime: Number.POSITIVE_INFINITY,
    meta: { isAskedOnce: true },
    gcTime: 0,
  });
}

interface IdentityPageProps {
  desiredService?: IamService;
  onAddress: (address: string) => void;
}

/** One visit. Only the first one on a device is spared the question for the ID number. */
export function IdentityPage({ desiredService, onAddress }: IdentityPageProps) {
  const { data: address, isLoading } = useAddress(desiredService);
  const [mayGoOn, setMayGoOn] = useState<boolean>();

  useEffect(() => {
    takeFirstAttempt().then(setMayGoOn);
  }, []);

  if (isLoading) return <Loader overlay />;
  if (mayGoOn === false) return <IdentityNumberForm onAccepted={() => setMayGoOn(true)} />;
  const title = strings('VERIFY_IAM_SCREEN');
  return (
    <AppLayout headerText={title}>
      {mayGoOn && address ? (
        <WebPage
          key={address}
          uri={address}
          title={title}
          isPrivate
          onAddress={onAddress}
          loader={<Loader overlay />}
        />
      ) : (
        <Loader overlay />
      )}
    </AppLayout>
  );
}
