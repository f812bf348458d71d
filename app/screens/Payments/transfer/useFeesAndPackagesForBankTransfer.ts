import { useQuery } from '@tanstack/react-query';
import { parsePackageDescription } from '@/app/api/payments';
import { combineRequestStates, toRequestState } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { asList } from '@/app/core/helpers';
import { useOwnerFees } from '../offers/useOwnerFees';
import { fetchPackagesList } from '../operations';

/** Fetches what a bank transfer can pay for: the fees, then the packages. */
export function useFeesAndPackagesForBankTransfer() {
  const fees = useOwnerFees();
  const packages = useQuery({
    queryKey: ['fetchPackagesList'],
    queryFn: async () => asList(await fetchPackagesList()),
  });
  const getTitle = (description?: string | null) =>
    parsePackageDescription(description, appConfig.lang).title;

  return {
    // Retrying a failed request must not hide the form, which may already contain text.
    isLoading: [fees, packages].some(({ isLoading, errorUpdateCount }) => isLoading && !errorUpdateCount),
    request: combineRequestStates([
      toRequestState(fees, 'fees_not_loaded'),
      toRequestState(packages, 'packages_not_loaded'),
    ]),
    types: [
      ...(fees.data ?? []).map(({ transaction_type, transaction_category, value, description }) => ({
        transaction_type,
        transaction_category,
        value,
        text: getTitle(description),
      })),
      ...(packages.data ?? []).map(({ sub_pkg_type, sub_pkg_category, value, description }) => ({
        transaction_type: sub_pkg_type,
        transaction_category: sub_pkg_category,
        value,
        text: getTitle(description),
      })),
    ],
  };
}
