import { type FieldOption, formatUtcToDate, getDaysInHijriMonth } from '../fields';

export type NumberOption = FieldOption<number>;
export type PickerLocale = 'ar-AR' | 'en-US';

function toOptions(labels: readonly string[]): NumberOption[] {
  return labels.map((label, value) => ({ label, value }));
}

function range(first: number, last: number): NumberOption[] {
  return Array.from({ length: Math.max(1, last - first + 1) }, (_, index) => ({
    label: String(first + index),
    value: first + index,
  }));
}

export const gregorianMonths: Record<PickerLocale, NumberOption[]> = {
  'ar-AR': toOptions([
    'يناير',
    'فبراير',
    'مارس',
    'أبريل',
    'مايو',
    'يونيو',
    'يوليو',
    'أغسطس',
    'سبتمبر',
    'أكتوبر',
    'نوفمبر',
    'ديسمبر',
  ]),
  'en-US': toOptions([
    'January',
    'February',
    'March',
    'April',
    'May',
    'June',
    'July',
    'August',
    'September',
    'October',
    'November',
    'December',
  ]),
};

export const hijriMonths: Record<PickerLocale, NumberOption[]> = {
  'ar-AR': toOptions([
    'محرم',
    'صفر',
    'ربيع الاول',
    'ربيع الثاني',
    'جمادى الاولى',
    'جمادى الاخرة',
    'رجب',
    'شعبان',
    'رمضان',
    'شوال',
    'ذو القعدة',
    'ذو الحجة',
  ]),
  'en-US': toOptions([
    'Muharram',
    'Safar',
    'Rabi AL Awwal',
    'Rabi AL Thani',
    'Jumada Al Ula',
    'Jumada Al Akhirah',
    'Rajab',
    'Shaban',
    'Ramadan',
    'Shawwal',
    'Dhu Al Qidah',
    'Dhu Al Hijah',
  ]),
};

function twoDigits(number: number): string {
  return String(number).padStart(2, '0');
}

export const hours: NumberOption[] = range(1, 12).map(({ value }) => ({
  label: twoDigits(value),
  value,
}));

export const minutes: NumberOption[] = range(0, 59).map(({ value }) => ({
  label: twoDigits(value),
  value,
}));

export const meridiems: NumberOption[] = [
  { label: 'AM', value: 0 },
  { label: 'PM', value: 12 },
];

export function getGregorianYearsChoice(
  firstYear: number,
  lastYear = new Date().getFullYear(),
): NumberOption[] {
  return range(firstYear, lastYear);
}

export function getGregorianDaysChoice(year: number, month: number, firstDay = 1): NumberOption[] {
  return range(firstDay, new Date(Date.UTC(year, month + 1, 0)).getUTCDate());
}

export function getHijriYearsChoice(
  firstYear: number,
  lastYear = formatUtcToDate(Date.now(), 'hijri').year,
): NumberOption[] {
  return range(firstYear, lastYear);
}

export function getHijriDaysChoice(year: number, month: number): NumberOption[] {
  return range(1, getDaysInHijriMonth(year, month));
}
