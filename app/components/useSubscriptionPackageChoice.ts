import { useState } from 'react';
import { fetchMyPackagesList } from '@/app/api/payments';
import { asList } from '@/app/core/helpers';
import { useSignedInQuery } from '@/app/state';

/**
 * Loads the packages that the signed-in broker can buy, and keeps the selected one. The first package is
 * selected at the start.
 */
export function useSubscriptionPackageChoice() {
  const [chosenType, choose] = useState<number>();
  const offers = useSignedInQuery({
    queryKey: ['fetchMyPackagesList'],
    queryFn: async () => asList(await fetchMyPackagesList()),
  });
  const packages = offers.data ?? [];
  const chosen = packages.find(({ sub_pkg_type }) => sub_pkg_type === chosenType) ?? packages[0];
  return { offers, packages, chosen, choose };
}
