import { createCampaign } from '@/app/api/campaigns';
import { useSubmit } from '@/app/components';
import { useCloseFormScreens } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import type { CampaignSettings } from '../CampaignSettingsForm';
import { formatCampaignStatus, isCampaignOnHold } from '../campaignTexts';
import { reloadCampaignsSearchAndWallet } from '../campaignUpdates';

const formScreens = [
  'AddCampaignLandingScreen',
  'CampaignListingSelectionScreen',
  'AddCampaignForm',
  'PreviewCampaignScreen',
] as const;

function showCampaignStatus(status?: string | null) {
  if (isCampaignOnHold(status)) return toast({ type: 'info', body: strings('campaign_on_hold') });
  const isRunning = !status || status === 'ACTIVE';
  toast({
    body: isRunning
      ? strings('campaign_created_successfully')
      : `${strings('campaign_status')}: ${formatCampaignStatus(status)}`,
  });
}

export function useCreateCampaignAndCloseForm(listingId: number) {
  const formPages = useCloseFormScreens(formScreens);
  const { submit, isPending } = useSubmit(
    ['createCampaign', listingId],
    async ({ points, endDate }: CampaignSettings, startDate: number) => {
      const { status } = await createCampaign({
        data: {
          listing_id: listingId,
          campaign_category: 'PROMOTED',
          daily_budget: points,
          start_datetime: startDate,
          end_datetime: endDate,
        },
      });
      reloadCampaignsSearchAndWallet();
      showCampaignStatus(status);
      formPages.end();
    },
  );
  return { createCampaign: submit, isBusy: isPending };
}
