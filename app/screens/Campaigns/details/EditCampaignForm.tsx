import { dayInMilliseconds } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { TermsForm } from '../TermsForm';
import { useUpdateCampaign } from './useUpdateCampaign';

export function EditCampaignForm() {
  const { push } = useAppNavigation();
  const { sov_campaign: campaign, listing } = useAppRoute<'EditCampaignForm'>().params.campaignFullDetails;
  const { updateCampaign, isPending } = useUpdateCampaign(campaign?.id, ['EditCampaignForm']);
  if (!campaign || !listing) return null;
  const { id, next_daily_budget, daily_budget, end_datetime, start_datetime } = campaign;
  const startDate = start_datetime ?? 0;
  return (
    <TermsForm
      listing={listing}
      initial={{ points: next_daily_budget ?? daily_budget ?? 0, endDate: end_datetime ?? 0 }}
      proposeEnd={() => startDate + 3 * dayInMilliseconds}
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
