import { useState } from 'react';
import { fetchMyPackagesList } from '@/app/api/payments';
import { asList } from '@/app/core/helpers';
import { useOwnQuery } from '@/app/state';

/** What the signed-in broker can buy, and which of it is chosen: at first the first. */
export function useMyPackages() {
  const [chosenType, choose] = useState<number>();
  const offers = useOwnQuery({
    queryKey: ['fetchMyPackagesList'],
    queryFn: async () => asList(await fetchMyPackagesList()),
  });
  const packages = offers.data ?? [];
  const chosen = packages.find(({ sub_pkg_type }) => sub_pkg_type === chosenType) ?? packages[0];
  return { offers, packages, chosen, choose };
}
