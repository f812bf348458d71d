import { View } from 'react-native';
import { dayInMilliseconds } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { useClock } from '@/platform/clock';
import { DatePicker, TarvikRadioButton } from '@/ui-kit';

const TEN_YEARS = 3650 * dayInMilliseconds;
// The picker reads its limits by the device's own time.
const startOfTomorrow = () => new Date().setHours(24, 0, 0, 0);

interface DurationProps {
  /** 0 when the campaign runs until the listing closes. */
  endDate: number;
  setEndDate: (end: number) => void;
  proposeEnd: () => number;
}

export function Duration({ endDate, setEndDate, proposeEnd }: DurationProps) {
  const tomorrow = useClock(startOfTomorrow);
  const hasEnd = endDate > 0;
  return (
    <View role="radiogroup" aria-label={strings('campaign_duration')}>
      <TarvikRadioButton value={!hasEnd} onValueChange={() => hasEnd && setEndDate(0)}>
        {strings('until_listing_close')}
      </TarvikRadioButton>
      <TarvikRadioButton value={hasEnd} onValueChange={() => !hasEnd && setEndDate(proposeEnd())}>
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
