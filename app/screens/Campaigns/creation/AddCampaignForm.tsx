import { useState } from 'react';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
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
      submitTitle={strings('promote_listing')}
      isBusy={isBusy}
      onPreview={(settings) => push('PreviewCampaignScreen', { listing, startDate, ...settings })}
      onSubmit={(settings) => createCampaign(settings, startDate)}
    />
  );
}
