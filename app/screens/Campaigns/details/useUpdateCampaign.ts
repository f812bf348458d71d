import { updateSovCampaign } from '@/app/api/campaigns';
import { useSubmit } from '@/app/components';
import { type RouteName, useFormPages } from '@/app/core/navigation';
import { toast } from '@/ui-kit';
import { campaignsChanged, changeOf } from '../campaignsChanged';
import type { Terms } from '../TermsForm';

/** Saves other terms, and leaves these pages. */
export function useUpdateCampaign(sov_campaign_id = 0, pages: readonly RouteName[]) {
  const formPages = useFormPages(pages);
  const { submit, isPending } = useSubmit(changeOf(sov_campaign_id), async ({ points, endDate }: Terms) => {
    const data = { daily_budget: points, end_datetime: endDate };
    const { message } = await updateSovCampaign({ sov_campaign_id, data });
    campaignsChanged();
    if (message) toast({ body: message });
    formPages.end();
  });
  return { updateCampaign: submit, isPending };
}
