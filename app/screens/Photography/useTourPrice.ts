import { queryOptions, useQuery } from '@tanstack/react-query';
import { readNumber } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import { getVirtualTourGetAreaAndPrice } from './operations';

const priceQuery = (landArea: string, floors: number) =>
  queryOptions({
    queryKey: ['getVirtualTourGetAreaAndPrice', landArea, floors],
    queryFn: () => getVirtualTourGetAreaAndPrice({ land_area: Number(landArea), floors }),
  });

/** What a tour of such a home costs, as the user sees it while typing. */
export function useTourPrice(landArea: string, floors: number) {
  const query = priceQuery(landArea, floors);
  const { data, isLoading } = useQuery({
    ...query,
    enabled: readNumber(landArea) !== undefined && floors > 0,
  });
  return {
    price: data?.price ?? undefined,
    isLoading,
    /** The price that is shown; where none is, it is asked for once more. */
    find: async () => data?.price ?? (await queryClient.fetchQuery(query))?.price ?? undefined,
  };
}
