import { localTimeAsUtc } from '@/platform/clock';
import { calendarEnglishLocal } from '../calendar';
import { type FieldOption, formatUtcToDate, getDaysInHijriMonth } from '../fields';
import { isRTL } from '../theme';

export type NumberOption = FieldOption<number>;
export type PickerLocale = 'ar-AR' | 'en-US';

export const getPickerLocale = (): PickerLocale => (isRTL() ? 'ar-AR' : 'en-US');

function toOptions(labels: readonly string[]): NumberOption[] {
  return labels.map((label, value) => ({ label, value }));
}

function createNumberOptions(first: number, last: number): NumberOption[] {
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
  'en-US': toOptions(calendarEnglishLocal.monthNames),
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

const padToTwoDigits = (options: NumberOption[]) =>
  options.map(({ label, value }) => ({ label: label.padStart(2, '0'), value }));

export const hours = padToTwoDigits(createNumberOptions(1, 12));
export const minutes = padToTwoDigits(createNumberOptions(0, 59));

export const meridiems: NumberOption[] = [
  { label: 'AM', value: 0 },
  { label: 'PM', value: 12 },
];

export function getGregorianYearsChoice(
  firstYear: number,
  lastYear = new Date().getFullYear(),
): NumberOption[] {
  return createNumberOptions(firstYear, lastYear);
}

export function getGregorianDaysChoice(year: number, month: number, firstDay = 1): NumberOption[] {
  return createNumberOptions(firstDay, new Date(Date.UTC(year, month + 1, 0)).getUTCDate());
}

export function getHijriYearsChoice(
  firstYear: number,
  lastYear = formatUtcToDate(localTimeAsUtc(), 'hijri').year,
): NumberOption[] {
  return createNumberOptions(firstYear, lastYear);
}

export function getHijriDaysChoice(year: number, month: number): NumberOption[] {
  return createNumberOptions(1, getDaysInHijriMonth(year, month));
}
