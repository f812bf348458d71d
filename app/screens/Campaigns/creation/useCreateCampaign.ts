import { useMutationState } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { createCampaign } from '@/app/api/campaigns';
import { useOrder } from '@/app/components';
import { useAppNavigation, useIsCovered } from '@/app/core/navigation';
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
export function useCreateCampaign(startDate: number | undefined, screens: number) {
  const { pop } = useAppNavigation();
  const isCovered = useIsCovered();
  const { order } = useOrder(KEY, async (campaign: NewCampaign) => {
    const created = await createCampaign({ data: { campaign_category: 'PROMOTED', ...campaign } });
    if (!created) return showFailure(strings('error_something_wrong'));
    campaignsChanged();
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
    select: ({ state }) => Boolean(state.data),
  });

  // Whoever had gone to another page, or back from the preview to the form, leaves once here again.
  const isDone = begun.includes(true);
  const leave = useEffectEvent(() => pop(screens));
  useEffect(() => {
    if (isDone && !isCovered) leave();
  }, [isDone, isCovered]);
  return { createCampaign: order, isBusy: begun.length > 0 };
}
