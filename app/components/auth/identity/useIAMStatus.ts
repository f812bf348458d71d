import { getIAMStatus } from '@/app/api/users';
import { useOwnQuery } from '@/app/state';

/** The identity of the signed-in user as the state's register has it. */
export function useIAMStatus() {
  return useOwnQuery({
    queryKey: ['getIAMStatus'],
    queryFn: async () => (await getIAMStatus()) ?? null,
  });
}
