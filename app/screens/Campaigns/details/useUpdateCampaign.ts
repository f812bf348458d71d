import { updateSovCampaign } from '@/app/api/campaigns';
import { useOrder } from '@/app/components';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { showFailure } from '@/app/core/request';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { campaignsChanged } from '../campaignsChanged';
import type { Terms } from '../TermsForm';

/** Saves other terms, and leaves so many screens. */
export function useUpdateCampaign(screens: number) {
  const { pop } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const { order, isPending } = useOrder(
    'updateCampaign',
    async (sov_campaign_id: number, { points, endDate }: Terms) => {
      const data = { daily_budget: points, end_datetime: endDate };
      const answer = await updateSovCampaign({ sov_campaign_id, data });
      if (!answer) return showFailure(strings('error_something_wrong'));
      campaignsChanged();
      if (isCurrentScreen()) pop(screens);
      if (answer.message) toast({ body: answer.message });
    },
  );
  return { updateCampaign: order, isPending };
}
