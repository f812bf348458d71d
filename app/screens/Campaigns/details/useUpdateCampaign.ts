import { updateSovCampaign } from '@/app/api/campaigns';
import { useSubmit } from '@/app/components';
import { type RouteName, useCloseFormScreens } from '@/app/core/navigation';
import { toast } from '@/ui-kit';
import type { CampaignSettings } from '../CampaignSettingsForm';
import { getCampaignUpdateKey, reloadCampaignsSearchAndWallet } from '../campaignUpdates';

/** Saves a campaign's new budget and end date, then closes the given screens. */
export function useUpdateCampaign(sov_campaign_id = 0, screensToClose: readonly RouteName[]) {
  const formPages = useCloseFormScreens(screensToClose);
  const { submit, isPending } = useSubmit(
    getCampaignUpdateKey(sov_campaign_id),
    async ({ points, endDate }: CampaignSettings) => {
      const data = { daily_budget: points, end_datetime: endDate };
      const { message } = await updateSovCampaign({ sov_campaign_id, data });
      reloadCampaignsSearchAndWallet();
      if (message) toast({ body: message });
      formPages.end();
    },
  );
  return { updateCampaign: submit, isPending };
}
