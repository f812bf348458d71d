import { useState } from 'react';
import { View } from 'react-native';
import { dayInMilliseconds } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { DatePicker, TarvikRadioButton } from '@/ui-kit';

// The picker writes days as they are in UTC, the campaign's pages as they are here.
const asPicked = (end: number) => end - new Date(end).getTimezoneOffset() * 60000;

const TEN_YEARS = 3650 * dayInMilliseconds;

interface DurationProps {
  /** 0 when the campaign runs until the listing closes. */
  endDate: number;
  setEndDate: (end: number) => void;
  proposeEnd: () => number;
}

export function Duration({ endDate, setEndDate, proposeEnd }: DurationProps) {
  const [openedAt] = useState(Date.now);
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
          value={asPicked(endDate)}
          minDate={openedAt + dayInMilliseconds}
          maxDate={openedAt + TEN_YEARS}
          onChangeValue={(_, end) => setEndDate(end)}
        />
      )}
    </View>
  );
}
