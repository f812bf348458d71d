import { useMemo } from 'react';
import { getHijriDaysChoice, getHijriYearsChoice, hijriMonths, readersLocale } from './choices';
import { type DateDrawerProps, DateWheelsDrawer } from './DateWheelsDrawer';
import { useHeldDate } from './useHeldDate';

function useHijriDatePickerSetup({ value, minYear = 1350, locale = readersLocale() }: DateDrawerProps) {
  const [held, change] = useHeldDate(value, 'hijri');
  const years = useMemo(() => getHijriYearsChoice(minYear), [minYear]);
  const months = hijriMonths[locale];
  const days = useMemo(() => getHijriDaysChoice(held.year, held.month), [held.year, held.month]);
  return { held, change, years, months, days };
}

export function HijriDatePickerDrawer(props: DateDrawerProps) {
  return <DateWheelsDrawer {...props} {...useHijriDatePickerSetup(props)} calendar="hijri" />;
}
