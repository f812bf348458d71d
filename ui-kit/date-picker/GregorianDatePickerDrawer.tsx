import { useMemo } from 'react';
import { getGregorianDaysChoice, getGregorianYearsChoice, gregorianMonths, readersLocale } from './choices';
import { type DateDrawerProps, DateWheelsDrawer } from './DateWheelsDrawer';
import { useHeldDate } from './useHeldDate';

function useGregorianDatePickerSetup({
  value,
  minDate,
  maxDate,
  minYear = 1940,
  locale = readersLocale(),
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
  return <DateWheelsDrawer {...props} {...useGregorianDatePickerSetup(props)} calendar="gregorian" />;
}
