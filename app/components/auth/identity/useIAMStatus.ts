import { useQuery } from '@tanstack/react-query';
import { getIAMStatus } from '@/app/api/users';
import { useUser } from '@/app/state';

/** The identity of the signed-in user as the state's register has it. */
export function useIAMStatus() {
  const { user } = useUser();
  return useQuery({
    queryKey: ['getIAMStatus', user?.user_id],
    queryFn: async () => (await getIAMStatus()) ?? null,
    enabled: Boolean(user),
  });
}
