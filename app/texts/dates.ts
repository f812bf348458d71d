import dayjs, { type Dayjs, type ManipulateType } from 'dayjs';
import arabic from 'dayjs/locale/ar-sa';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import utcPlugin from 'dayjs/plugin/utc';
import { appConfig } from '@/app/core/config';
import { createArabicCounter } from './createArabicCounter';
import { strings } from './strings';
import type { TranslationKey } from './table';

/** A date. Numbers are in milliseconds: multiply times from the server, which are in seconds, by 1000. */
export type DateValue = Dayjs | Date | number | string;

dayjs.extend(advancedFormat);
dayjs.extend(relativeTime);
dayjs.extend(utcPlugin);

const days = createArabicCounter('يوم واحد', 'يومين', 'أيام', 'يومًا');
const nights = createArabicCounter('ليلة واحدة', 'ليلتين', 'ليالٍ', 'ليلة');
const months = createArabicCounter('شهر واحد', 'شهرين', 'أشهر', 'شهرًا');

// Corrects the Arabic locale of dayjs, which treats noon as AM and uses the plural for 3 to 10 after every
// number.
const arSa = {
  ...arabic,
  meridiem: (hour: number) => (hour < 12 ? 'ص' : 'م'),
  relativeTime: {
    ...arabic.relativeTime,
    mm: createArabicCounter('دقيقة واحدة', 'دقيقتين', 'دقائق', 'دقيقة'),
    hh: createArabicCounter('ساعة واحدة', 'ساعتين', 'ساعات', 'ساعة'),
    dd: days,
    MM: months,
    yy: createArabicCounter('سنة واحدة', 'سنتين', 'سنوات', 'سنة'),
  },
  // The types allow only strings here, but the `relativeTime` plugin also accepts functions.
} as unknown as ILocale;
// Formats dates in Arabic by default, even if the app is in English. `localDate` and `utc` set their own
// locale.
dayjs.locale(arSa);

export const localDate = (date?: DateValue) =>
  dayjs(date)
    .local()
    .locale(appConfig.lang === 'ar' ? 'ar-sa' : 'en');

export const utc = (date?: DateValue) => dayjs.utc(date).locale('en');

export const shortFormat = (date?: DateValue, separator = '/') =>
  localDate(date).format(['YYYY', 'MM', 'DD'].join(separator));

export const shortFormatWithMonthName = (date?: DateValue, separator = '/') =>
  localDate(date).format(['YYYY', 'MMMM', 'DD'].join(separator));

export const formatTime = (date?: DateValue) => localDate(date).format('hh:mm\u00a0A');

export const formatDateTime = (date?: DateValue, separator?: string) =>
  `${shortFormat(date, separator)} ${formatTime(date)}`;

export const formatDateTime24hours = (date?: DateValue, separator?: string) =>
  `${shortFormat(date, separator)} - ${localDate(date).format('HH:mm')}`;

export const dayMonthFormat = (date?: DateValue) => localDate(date).format('DD-MMM');

export const dateTimeFormat = (date?: DateValue, asUtc = false) =>
  (asUtc ? utc(date) : localDate(date)).format('DD-MMM-YYYY hh:mm\u00a0A');

export const unixFormat = (date?: DateValue) => utc(date).format('X');

export const convertSecondsToMMSS = (seconds: number) => utc(seconds * 1000).format('mm:ss');

/**
 * Returns how long ago a past date was. If the device's clock is slow, the date seems to be in the future,
 * and is shown as now.
 */
export function fromToNow(date?: DateValue) {
  const time = localDate(date);
  return (time.isAfter(dayjs()) ? localDate() : time).fromNow();
}

const createCountFormatter =
  (arabic: (count: number) => string, one: TranslationKey, many: TranslationKey) => (count: number) =>
    appConfig.lang === 'ar' ? arabic(count) : `${count} ${strings(count === 1 ? one : many)}`;

export const formatDayCount = createCountFormatter(days, 'day', 'days');
export const formatNightCount = createCountFormatter(nights, 'total_nights', 'total_nights');
export const formatMonthCount = createCountFormatter(months, 'month', 'months');

export const diff = (date: DateValue, unit: ManipulateType) => dayjs().diff(date, unit);
