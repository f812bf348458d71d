import { createCampaign } from '@/app/api/campaigns';
import { useOrder } from '@/app/components';
import { useFlow } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { campaignsChanged } from '../campaignsChanged';

// The page of the listing goes, too, where it has led to the promotion.
const pages = [
  'OwnerListingScreen',
  'AddCampaignLandingScreen',
  'CampaignListingSelectionScreen',
  'AddCampaignForm',
  'PreviewCampaignScreen',
] as const;

/** The form and its preview both create the campaign. */
export function useCreateCampaign() {
  const flow = useFlow(pages);
  const { order, isPending } = useOrder('createCampaign', async (campaign: NewCampaign) => {
    await createCampaign({ data: { campaign_category: 'PROMOTED', ...campaign } });
    campaignsChanged();
    toast({ body: strings('campaign_created_successfully') });
    flow.end();
  });
  return { createCampaign: order, isBusy: isPending };
}

interface NewCampaign {
  listing_id: number;
  daily_budget: number;
  start_datetime: number;
  end_datetime: number;
}
