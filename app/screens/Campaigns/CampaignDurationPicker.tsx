import { View } from 'react-native';
import { dayInMilliseconds } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { localTimeAsUtc, useClockValue } from '@/platform/clock';
import { DatePicker, TarvikRadioButton } from '@/ui-kit';

const TEN_YEARS = 3650 * dayInMilliseconds;
// The date picker expects its limits in the device's time zone.
const startOfTomorrow = () => new Date().setHours(24, 0, 0, 0);

// Returns the end date that is preselected when the user chooses to set one. It is always in the future: an
// end date in the past would end the campaign.
const getDefaultEndDate = (startDate = Date.now()) =>
  Math.max(localTimeAsUtc(new Date(startDate)) + 3 * dayInMilliseconds, localTimeAsUtc() + dayInMilliseconds);

interface CampaignDurationPickerProps {
  /** Undefined for a new campaign, which starts now. */
  startDate?: number;
  /** The end date, or 0 if the campaign runs until the listing closes. */
  endDate: number;
  setEndDate: (end: number) => void;
}

export function CampaignDurationPicker({ startDate, endDate, setEndDate }: CampaignDurationPickerProps) {
  const tomorrow = useClockValue(startOfTomorrow);
  const hasEnd = endDate > 0;
  return (
    <View role="radiogroup" aria-label={strings('campaign_duration')}>
      <TarvikRadioButton value={!hasEnd} onValueChange={() => hasEnd && setEndDate(0)}>
        {strings('until_listing_close')}
      </TarvikRadioButton>
      <TarvikRadioButton
        value={hasEnd}
        onValueChange={() => !hasEnd && setEndDate(getDefaultEndDate(startDate))}
      >
        {strings('specific_date')}
      </TarvikRadioButton>
      {hasEnd && (
        <DatePicker
          value={endDate}
          minDate={tomorrow}
          maxDate={tomorrow + TEN_YEARS}
          onChangeValue={(_, end) => setEndDate(end)}
        />
      )}
    </View>
  );
}
