import { useQuery } from '@tanstack/react-query';
import { readOffer } from '@/app/api/payments';
import { joinRequests, toRequestState } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { asList } from '@/app/core/helpers';
import { useFees } from '../offers/useFees';
import { fetchPackagesList } from '../operations';

/** What a transfer can be for: the fees, then the packages. */
export function usePaymentTypes() {
  const fees = useFees();
  const packages = useQuery({
    queryKey: ['fetchPackagesList'],
    queryFn: async () => asList(await fetchPackagesList()),
  });
  const titleOf = (description?: string | null) => readOffer(description, appConfig.lang).title;

  return {
    // What failed is loaded again beside the form, which may hold a text already.
    isLoading: [fees, packages].some(({ isLoading, errorUpdateCount }) => isLoading && !errorUpdateCount),
    request: joinRequests([
      toRequestState(fees, 'fees_not_loaded'),
      toRequestState(packages, 'packages_not_loaded'),
    ]),
    types: [
      ...(fees.data ?? []).map(({ transaction_type, transaction_category, value, description }) => ({
        transaction_type,
        transaction_category,
        value,
        text: titleOf(description),
      })),
      ...(packages.data ?? []).map(({ sub_pkg_type, sub_pkg_category, value, description }) => ({
        transaction_type: sub_pkg_type,
        transaction_category: sub_pkg_category,
        value,
        text: titleOf(description),
      })),
    ],
  };
}
