import { getIAMStatus } from '@/app/api/users';
import { useSignedInQuery } from '@/app/state';

/** Fetches the identity data of the signed-in user from the national identity service. */
export function useVerifiedIdentity() {
  return useSignedInQuery({
    queryKey: ['getIAMStatus'],
    queryFn: async () => (await getIAMStatus()) ?? null,
  });
}
