import { useQuery } from '@tanstack/react-query';
import { calculateViewPercentages } from '@/app/api/campaigns';
import { useUser } from '@/app/state';

interface Reach {
  listing_id: number;
  /** In points. */
  daily_budget: number;
  /** In metres. */
  radius: number;
}

export type ViewPercentages = ReturnType<typeof useViewPercentages>['data'];

export function useViewPercentages({ listing_id, daily_budget, radius }: Reach) {
  const userId = useUser().user?.user_id;
  return useQuery({
    queryKey: ['calculateViewPercentages', radius, listing_id, daily_budget, userId],
    queryFn: () =>
      calculateViewPercentages({
        listing_id,
        daily_budget,
        radius: radius / 1000,
        campaign_category: 'PROMOTED',
      }),
  });
}
