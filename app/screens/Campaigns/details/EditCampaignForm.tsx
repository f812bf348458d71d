import { getFullCampaignDetails, type SovCampaignFullDetails } from '@/app/api/campaigns';
import { AppLayout } from '@/app/components';
import { useStored } from '@/app/components/form';
import { NotLoaded } from '@/app/components/lists';
import { dayInMilliseconds } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { wallClock } from '@/platform/clock';
import { colors } from '@/ui-kit';
import { changeOf } from '../campaignsChanged';
import { TermsForm } from '../TermsForm';
import { useUpdateCampaign } from './useUpdateCampaign';

function EditTerms({ sov_campaign: campaign, listing }: SovCampaignFullDetails) {
  const { push } = useAppNavigation();
  const { updateCampaign, isPending } = useUpdateCampaign(campaign?.id, ['EditCampaignForm']);
  if (!campaign || !listing) return null;
  const { id, next_daily_budget, daily_budget, end_datetime, start_datetime } = campaign;
  const startDate = start_datetime ?? 0;
  return (
    <TermsForm
      listing={listing}
      initial={{ points: next_daily_budget ?? daily_budget ?? 0, endDate: end_datetime ?? 0 }}
      // An end that is over would end the campaign.
      proposeEnd={() =>
        Math.max(wallClock(new Date(startDate)) + 3 * dayInMilliseconds, wallClock() + dayInMilliseconds)
      }
      submitTitle={strings('edit')}
      isBusy={isPending}
      isUnitFirst
      onPreview={(terms) =>
        push('PreviewCampaignScreen', { listing, startDate, sovCampaignId: id, ...terms })
      }
      onSubmit={updateCampaign}
    />
  );
}

export function EditCampaignForm() {
  const id = useAppRoute<'EditCampaignForm'>().params.campaignFullDetails.sov_campaign?.id ?? 0;
  const { stored, request } = useStored(
    changeOf(id),
    () => getFullCampaignDetails(id),
    'campaign_not_loaded',
  );
  if (stored) return <EditTerms {...stored} />;
  return (
    <AppLayout headerText={strings('promote_listing')} backgroundColor={colors.GRAY_01}>
      <NotLoaded request={request} />
    </AppLayout>
  );
}
