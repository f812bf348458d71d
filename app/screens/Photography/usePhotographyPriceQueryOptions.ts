import { queryOptions } from '@tanstack/react-query';
import { requireResult } from '@/app/api/createWithoutDuplicates';
import { useUserQueryKey } from '@/app/state';
import { getProfessionalPhotographyConfigurations } from './operations';

/**
 * Returns query options for the price of professional photography. The order form fetches the price again on
 * submit, so that the user pays the current price.
 */
export const usePhotographyPriceQueryOptions = (listingId: number) =>
  queryOptions({
    queryKey: useUserQueryKey(['getProfessionalPhotographyConfigurations', listingId]),
    queryFn: async () => requireResult(await getProfessionalPhotographyConfigurations({ id: listingId })),
  });
