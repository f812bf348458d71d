import { useState } from 'react';
import { dayInMilliseconds } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { localTimeAsUtc } from '@/platform/clock';
import { CampaignSettingsForm } from '../CampaignSettingsForm';
import { useCreateCampaignAndCloseForm } from './useCreateCampaignAndCloseForm';

const initial = { points: 1000, endDate: 0 };

export function AddCampaignForm() {
  const { push } = useAppNavigation();
  const { listing } = useAppRoute<'AddCampaignForm'>().params;
  const [startDate] = useState(Date.now);
  const { createCampaign, isBusy } = useCreateCampaignAndCloseForm(listing.id);
  return (
    <CampaignSettingsForm
      listing={listing}
      initial={initial}
      getDefaultEndDate={() => localTimeAsUtc() + 3 * dayInMilliseconds}
      submitTitle={strings('promote_listing')}
      isBusy={isBusy}
      onPreview={(settings) => push('PreviewCampaignScreen', { listing, startDate, ...settings })}
      onSubmit={({ points, endDate }) =>
        createCampaign({
          daily_budget: points,
          start_datetime: startDate,
          end_datetime: endDate,
        })
      }
    />
  );
}
