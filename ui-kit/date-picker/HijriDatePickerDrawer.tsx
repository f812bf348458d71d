import { useMemo } from 'react';
import { dateToUtc } from '../fields';
import { getHijriDaysChoice, getHijriYearsChoice, hijriMonths } from './choices';
import type { DateDrawerProps } from './DatePickerDrawer';
import { useHeldDate } from './useHeldDate';
import { WheelsDrawer } from './WheelsDrawer';

function useHijriDatePickerSetup({ value, minYear = 1350, locale = 'ar-AR' }: DateDrawerProps) {
  const [held, change] = useHeldDate(value, 'hijri');
  const years = useMemo(() => getHijriYearsChoice(minYear), [minYear]);
  const months = hijriMonths[locale];
  const days = useMemo(() => getHijriDaysChoice(held.year, held.month), [held.year, held.month]);
  return { held, change, years, months, days };
}

export function HijriDatePickerDrawer(props: DateDrawerProps) {
  const { title, visible, onDismiss, confirmText, onChangeValue } = props;
  const { held, change, years, months, days } = useHijriDatePickerSetup(props);
  return (
    <WheelsDrawer
      title={title}
      visible={visible}
      onDismiss={onDismiss}
      confirmText={confirmText}
      onConfirm={() => {
        onChangeValue('hijri', dateToUtc(held.year, held.month, held.day, 'hijri'));
        onDismiss();
      }}
      wheels={[
        {
          part: 'day',
          items: days,
          value: held.day,
          onChange: (day) => change({ day }),
        },
        {
          part: 'month',
          items: months,
          value: held.month,
          onChange: (month) => change({ month }),
        },
        {
          part: 'year',
          items: years,
          value: held.year,
          onChange: (year) => change({ year }),
        },
      ]}
    />
  );
}
