import { calculateViewPercentages } from '@/app/api/campaigns';
import { useSignedInQuery } from '@/app/state';

interface ReachParams {
  listing_id: number;
  /** The daily budget in points. */
  daily_budget: number;
  /** The radius in meters. */
  radius: number;
}

export type ViewPercentages = ReturnType<typeof useEstimatedViewPercentages>['data'];

export function useEstimatedViewPercentages({ listing_id, daily_budget, radius }: ReachParams) {
  return useSignedInQuery({
    queryKey: ['calculateViewPercentages', radius, listing_id, daily_budget],
    queryFn: () =>
      calculateViewPercentages({
        listing_id,
        daily_budget,
        radius: radius / 1000,
        campaign_category: 'PROMOTED',
      }),
  });
}
