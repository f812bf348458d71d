import { useState } from 'react';
import { dayInMilliseconds } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { wallClock } from '@/platform/clock';
import { TermsForm } from '../TermsForm';
import { useCreateCampaign } from './useCreateCampaign';

const initial = { points: 1000, endDate: 0 };

export function AddCampaignForm() {
  const { push } = useAppNavigation();
  const { listing } = useAppRoute<'AddCampaignForm'>().params;
  const [startDate] = useState(Date.now);
  const { createCampaign, isBusy } = useCreateCampaign(listing.id);
  return (
    <TermsForm
      listing={listing}
      initial={initial}
      proposeEnd={() => wallClock() + 3 * dayInMilliseconds}
      submitTitle={strings('promote_listing')}
      isBusy={isBusy}
      onPreview={(terms) => push('PreviewCampaignScreen', { listing, startDate, ...terms })}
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
