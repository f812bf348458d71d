import { useMutationState } from '@tanstack/react-query';
import { createCampaign } from '@/app/api/campaigns';
import { useOrder } from '@/app/components';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { showFailure } from '@/app/core/request';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { campaignsChanged } from '../campaignsChanged';

const KEY = 'createCampaign';

interface NewCampaign {
  listing_id: number;
  daily_budget: number;
  start_datetime: number;
  end_datetime: number;
}

/**
 * The form and its preview both create the campaign that was begun at `startDate`: whoever presses
 * on one and then on the other gets one campaign. `screens` are left once it is there.
 */
export function useCreateCampaign(startDate: number, screens: number) {
  const { pop } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const { order } = useOrder(KEY, async (campaign: NewCampaign) => {
    const created = await createCampaign({ data: { campaign_category: 'PROMOTED', ...campaign } });
    if (!created) return showFailure(strings('error_something_wrong'));
    campaignsChanged();
    if (isCurrentScreen()) pop(screens);
    toast({ body: strings('campaign_created_successfully') });
    return created.id;
  });

  const begun = useMutationState({
    filters: {
      mutationKey: [KEY],
      predicate: ({ state: { status, data, variables } }) =>
        (status === 'pending' || Boolean(data)) &&
        (variables as [NewCampaign])[0].start_datetime === startDate,
    },
  });
  return { createCampaign: order, isBusy: begun.length > 0 };
}
