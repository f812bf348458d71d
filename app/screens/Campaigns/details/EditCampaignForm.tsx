import { getFullCampaignDetails, type SovCampaignFullDetails } from '@/app/api/campaigns';
import { AppLayout } from '@/app/components';
import { useFetchSavedFormValues } from '@/app/components/form';
import { LoadingOrError } from '@/app/components/lists';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';
import { CampaignSettingsForm } from '../CampaignSettingsForm';
import { getCampaignUpdateKey } from '../campaignUpdates';
import { useUpdateCampaign } from './useUpdateCampaign';

function EditCampaignSettings({ sov_campaign: campaign, listing }: SovCampaignFullDetails) {
  const { push } = useAppNavigation();
  const { updateCampaign, isPending } = useUpdateCampaign(campaign?.id, ['EditCampaignForm']);
  if (!campaign || !listing) return null;
  const { id, next_daily_budget, daily_budget, end_datetime, start_datetime } = campaign;
  const startDate = start_datetime ?? 0;
  return (
    <CampaignSettingsForm
      listing={listing}
      initial={{ points: next_daily_budget ?? daily_budget ?? 0, endDate: end_datetime ?? 0 }}
      startDate={startDate}
      submitTitle={strings('edit')}
      isBusy={isPending}
      isUnitFirst
      onPreview={(settings) =>
        push('PreviewCampaignScreen', { listing, startDate, sovCampaignId: id, ...settings })
      }
      onSubmit={updateCampaign}
    />
  );
}

export function EditCampaignForm() {
  const id = useAppRoute<'EditCampaignForm'>().params.campaignFullDetails.sov_campaign?.id ?? 0;
  const { stored, request } = useFetchSavedFormValues(
    getCampaignUpdateKey(id),
    () => getFullCampaignDetails(id),
    'campaign_not_loaded',
  );
  if (stored) return <EditCampaignSettings {...stored} />;
  return (
    <AppLayout headerText={strings('promote_listing')} backgroundColor={colors.GRAY_01}>
      <LoadingOrError request={request} />
    </AppLayout>
  );
}
