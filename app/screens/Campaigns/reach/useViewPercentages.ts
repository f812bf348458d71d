import { calculateViewPercentages } from '@/app/api/campaigns';
import { useOwnQuery } from '@/app/state';

interface Reach {
  listing_id: number;
  /** In points. */
  daily_budget: number;
  /** In metres. */
  radius: number;
}

export type ViewPercentages = ReturnType<typeof useViewPercentages>['data'];

export function useViewPercentages({ listing_id, daily_budget, radius }: Reach) {
  return useOwnQuery({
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
