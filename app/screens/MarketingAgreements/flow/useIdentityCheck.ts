import { useEffect } from 'react';
import type { getIAMStatus } from '@/app/api/users';
import { useIAMStatus } from '@/app/components/auth/identity';
import { useAppNavigation } from '@/app/core/navigation';

type Identity = Awaited<ReturnType<typeof getIAMStatus>>;

/**
 * An agreement needs a proven identity. Whoever lacks it is led to the proof, and comes back to the
 * same page; a question that was not answered leads nobody away.
 */
export function useIdentityCheck() {
  const { navigate } = useAppNavigation();

  function isProven(identity: Identity) {
    if (!identity?.id) {
      navigate('IAMLoginScreen', {
        desiredService: 'agent_agreement',
        returnTo: 'NewContractDocumentationScreen',
      });
    }
    return Boolean(identity?.id);
  }

  // What was known before may be out of date by now.
  const { data, isFetchedAfterMount, isSuccess } = useIAMStatus();
  const isUnproven = isFetchedAfterMount && isSuccess && Boolean(data && !data.id);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each answer
  useEffect(() => {
    if (isUnproven) isProven(data ?? null);
  }, [isUnproven]);

  return isProven;
}
