import { useQuery } from '@tanstack/react-query';
import { fetchMyPackagesList } from '@/app/api/payments';
import { asList } from '@/app/core/helpers';
import { useUser } from '@/app/state';

/** What the signed-in broker can buy. */
export function useMyPackages() {
  const { user } = useUser();
  return useQuery({
    queryKey: ['fetchMyPackagesList', user?.user_id],
    queryFn: async () => asList(await fetchMyPackagesList()),
    enabled: Boolean(user),
  });
}
