import { queryOptions } from '@tanstack/react-query';
import { requireResult } from '@/app/api/createOnce';
import { useOwnKey } from '@/app/state';
import { getProfessionalPhotographyConfigurations } from './operations';

/** What a photographer's visit costs. An order asks for it once more. */
export const usePhotographyQuery = (listingId: number) =>
  queryOptions({
    queryKey: useOwnKey(['getProfessionalPhotographyConfigurations', listingId]),
    queryFn: async () => requireResult(await getProfessionalPhotographyConfigurations({ id: listingId })),
  });
