import { createCampaign } from '@/app/api/campaigns';
import { useSubmit } from '@/app/components';
import { useFormPages } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { campaignsChanged } from '../campaignsChanged';
import { isOnHold, statusText } from '../campaignTexts';

const pages = [
  'AddCampaignLandingScreen',
  'CampaignListingSelectionScreen',
  'AddCampaignForm',
  'PreviewCampaignScreen',
] as const;

function tell(status?: string | null) {
  if (isOnHold(status)) return toast({ type: 'info', body: strings('campaign_on_hold') });
  const isRunning = !status || status === 'ACTIVE';
  toast({
    body: isRunning
      ? strings('campaign_created_successfully')
      : `${strings('campaign_status')}: ${statusText(status)}`,
  });
}

/** The form and its preview both create the campaign. */
export function useCreateCampaign(listingId: number) {
  const formPages = useFormPages(pages);
  const { submit, isPending } = useSubmit(['createCampaign', listingId], async (campaign: NewCampaign) => {
    const { status } = await createCampaign({
      data: { listing_id: listingId, campaign_category: 'PROMOTED', ...campaign },
    });
    campaignsChanged();
    tell(status);
    formPages.end();
  });
  return { createCampaign: submit, isBusy: isPending };
}

interface NewCampaign {
  daily_budget: number;
  start_datetime: number;
  end_datetime: number;
}
