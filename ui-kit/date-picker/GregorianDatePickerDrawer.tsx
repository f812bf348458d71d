import { useMemo } from 'react';
import { getGregorianDaysChoice, getGregorianYearsChoice, getPickerLocale, gregorianMonths } from './choices';
import { type DateDrawerProps, DateWheelsDrawer } from './DateWheelsDrawer';
import { useSelectedDate } from './useSelectedDate';

function useGregorianDatePickerSetup({
  value,
  minDate,
  maxDate,
  minYear = 1940,
  locale = getPickerLocale(),
}: DateDrawerProps) {
  const [selected, updateSelected] = useSelectedDate(value, 'gregorian');
  const firstDate = minDate ? new Date(minDate) : undefined;
  const firstYear = firstDate?.getFullYear() ?? minYear;
  const lastYear = maxDate ? new Date(maxDate).getFullYear() : undefined;
  const isFirstYear = firstDate !== undefined && selected.year <= firstYear;
  const firstMonth = isFirstYear ? firstDate.getMonth() : 0;
  const firstDay = isFirstYear && selected.month <= firstMonth ? firstDate.getDate() : 1;

  const years = useMemo(() => getGregorianYearsChoice(firstYear, lastYear), [firstYear, lastYear]);
  const months = useMemo(() => gregorianMonths[locale].slice(firstMonth), [locale, firstMonth]);
  const days = useMemo(
    () => getGregorianDaysChoice(selected.year, selected.month, firstDay),
    [selected.year, selected.month, firstDay],
  );
  return { selected, updateSelected, years, months, days };
}

export function GregorianDatePickerDrawer(props: DateDrawerProps) {
  return <DateWheelsDrawer {...props} {...useGregorianDatePickerSetup(props)} calendar="gregorian" />;
}
