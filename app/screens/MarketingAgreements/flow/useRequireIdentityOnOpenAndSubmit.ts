import { useEffect } from 'react';
import type { getIAMStatus } from '@/app/api/users';
import { useVerifiedIdentity } from '@/app/components/auth/identity';
import { useAppNavigation } from '@/app/core/navigation';

type Identity = Awaited<ReturnType<typeof getIAMStatus>>;

/**
 * Makes sure that the user has a verified identity, which agreements require. If the identity isn't verified
 * when the screen opens, the identity check opens, and then leads back to the agreement. Returns a function
 * for the same check on submit: it takes the identity status and returns whether the identity is verified.
 */
export function useRequireIdentityOnOpenAndSubmit() {
  const { navigate } = useAppNavigation();

  function requireIdentity(identity: Identity) {
    if (!identity?.id) {
      navigate('IAMLoginScreen', {
        desiredService: 'agent_agreement',
        returnTo: 'NewContractDocumentationScreen',
      });
    }
    return Boolean(identity?.id);
  }

  // Waits for a status that was loaded after mounting, because a cached status may be outdated.
  const { data, isFetchedAfterMount, isSuccess } = useVerifiedIdentity();
  const lacksIdentity = isFetchedAfterMount && isSuccess && Boolean(data && !data.id);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each response
  useEffect(() => {
    if (lacksIdentity) requireIdentity(data ?? null);
  }, [lacksIdentity]);

  return requireIdentity;
}
