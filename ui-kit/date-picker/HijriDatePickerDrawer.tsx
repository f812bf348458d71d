import { useMemo } from 'react';
import { getHijriDaysChoice, getHijriYearsChoice, getPickerLocale, hijriMonths } from './choices';
import { type DateDrawerProps, DateWheelsDrawer } from './DateWheelsDrawer';
import { useSelectedDate } from './useSelectedDate';

function useHijriDatePickerSetup({ value, minYear = 1350, locale = getPickerLocale() }: DateDrawerProps) {
  const [selected, updateSelected] = useSelectedDate(value, 'hijri');
  const years = useMemo(() => getHijriYearsChoice(minYear), [minYear]);
  const months = hijriMonths[locale];
  const days = useMemo(
    () => getHijriDaysChoice(selected.year, selected.month),
    [selected.year, selected.month],
  );
  return { selected, updateSelected, years, months, days };
}

export function HijriDatePickerDrawer(props: DateDrawerProps) {
  return <DateWheelsDrawer {...props} {...useHijriDatePickerSetup(props)} calendar="hijri" />;
}
