import { useMemo } from 'react';
import { dateToUtc } from '../fields';
import { getGregorianDaysChoice, getGregorianYearsChoice, gregorianMonths } from './choices';
import type { DateDrawerProps } from './DatePickerDrawer';
import { useHeldDate } from './useHeldDate';
import { WheelsDrawer } from './WheelsDrawer';

function useGregorianDatePickerSetup({
  value,
  minDate,
  maxDate,
  minYear = 1940,
  locale = 'ar-AR',
}: DateDrawerProps) {
  const [held, change] = useHeldDate(value, 'gregorian');
  const first = minDate ? new Date(minDate) : undefined;
  const firstYear = first?.getFullYear() ?? minYear;
  const lastYear = maxDate ? new Date(maxDate).getFullYear() : undefined;
  const isFirstYear = first !== undefined && held.year <= firstYear;
  const firstMonth = isFirstYear ? first.getMonth() : 0;
  const firstDay = isFirstYear && held.month <= firstMonth ? first.getDate() : 1;

  const years = useMemo(() => getGregorianYearsChoice(firstYear, lastYear), [firstYear, lastYear]);
  const months = useMemo(() => gregorianMonths[locale].slice(firstMonth), [locale, firstMonth]);
  const days = useMemo(
    () => getGregorianDaysChoice(held.year, held.month, firstDay),
    [held.year, held.month, firstDay],
  );
  return { held, change, years, months, days };
}

export function GregorianDatePickerDrawer(props: DateDrawerProps) {
  const { title, visible, onDismiss, confirmText, onChangeValue } = props;
  const { held, change, years, months, days } = useGregorianDatePickerSetup(props);
  return (
    <WheelsDrawer
      title={title}
      visible={visible}
      onDismiss={onDismiss}
      confirmText={confirmText}
      onConfirm={() => {
        onChangeValue('gregorian', dateToUtc(held.year, held.month, held.day));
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
