import { queryOptions, useQuery } from '@tanstack/react-query';
import { parseNumberInput } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import { MutationFailedError } from '@/app/core/request';
import { strings } from '@/app/texts';
import { getVirtualTourGetAreaAndPrice } from './operations';

/** Parses an area. Returns undefined unless the text is a positive number. */
export function parseArea(text: string) {
  const area = parseNumberInput(text);
  return area && area > 0 ? area : undefined;
}

const buildPriceOptions = (landArea: string, floors: number) =>
  queryOptions({
    queryKey: ['getVirtualTourGetAreaAndPrice', landArea, floors],
    queryFn: () => getVirtualTourGetAreaAndPrice({ land_area: parseArea(landArea) ?? 0, floors }),
  });

/** Fetches the price of a virtual tour for the entered area and number of floors. */
export const useVirtualTourPrice = (landArea: string, floors: number) =>
  useQuery({ ...buildPriceOptions(landArea, floors), enabled: Boolean(parseArea(landArea)) && floors > 0 });

/** Fetches the current price of a virtual tour, even if a price was shown before. */
export async function fetchVirtualTourPrice(landArea: string, floors: number) {
  const tour = await queryClient.fetchQuery(buildPriceOptions(landArea, floors));
  if (typeof tour?.price !== 'number') throw new MutationFailedError(strings('error_something_wrong'));
  return tour.price;
}
