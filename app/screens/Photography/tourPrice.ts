import { queryOptions, useQuery } from '@tanstack/react-query';
import { readNumber } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import { RefusedError } from '@/app/core/request';
import { strings } from '@/app/texts';
import { getVirtualTourGetAreaAndPrice } from './operations';

/** Nothing for what is no area of land. */
export function readArea(text: string) {
  const area = readNumber(text);
  return area && area > 0 ? area : undefined;
}

const priceQuery = (landArea: string, floors: number) =>
  queryOptions({
    queryKey: ['getVirtualTourGetAreaAndPrice', landArea, floors],
    queryFn: () => getVirtualTourGetAreaAndPrice({ land_area: readArea(landArea) ?? 0, floors }),
  });

/** What a tour of such a home costs, while it is being typed. */
export const useTourPrice = (landArea: string, floors: number) =>
  useQuery({ ...priceQuery(landArea, floors), enabled: Boolean(readArea(landArea)) && floors > 0 });

/** What it costs now, whatever was shown before. */
export async function findTourPrice(landArea: string, floors: number) {
  const answer = await queryClient.fetchQuery(priceQuery(landArea, floors));
  if (typeof answer?.price !== 'number') throw new RefusedError(strings('error_something_wrong'));
  return answer.price;
}
