import dayjs, { type Dayjs, type ManipulateType } from 'dayjs';
import arabic from 'dayjs/locale/ar-sa';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import utcPlugin from 'dayjs/plugin/utc';
import { appConfig } from '@/app/core/config';
import { counted } from './counted';
import { strings } from './strings';
import type { TranslationKey } from './table';

/** Numbers are milliseconds; the server's seconds are multiplied by the caller. */
export type DateValue = Dayjs | Date | number | string;

dayjs.extend(advancedFormat);
dayjs.extend(relativeTime);
dayjs.extend(utcPlugin);

const days = counted('يوم واحد', 'يومين', 'أيام', 'يومًا');
const nights = counted('ليلة واحدة', 'ليلتين', 'ليالٍ', 'ليلة');
const months = counted('شهر واحد', 'شهرين', 'أشهر', 'شهرًا');

// The locale data take noon for morning, and put the form that follows 3 to 10 after every number.
const arSa = {
  ...arabic,
  meridiem: (hour: number) => (hour < 12 ? 'ص' : 'م'),
  relativeTime: {
    ...arabic.relativeTime,
    mm: counted('دقيقة واحدة', 'دقيقتين', 'دقائق', 'دقيقة'),
    hh: counted('ساعة واحدة', 'ساعتين', 'ساعات', 'ساعة'),
    dd: days,
    MM: months,
    yy: counted('سنة واحدة', 'سنتين', 'سنوات', 'سنة'),
  },
  // The types know texts alone, the plugin functions too.
} as unknown as ILocale;
// The default for dates that are formatted elsewhere, in English too.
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

/** How long ago it was. What has happened lies ahead only where the device's clock is behind. */
export function fromToNow(date?: DateValue) {
  const time = localDate(date);
  return (time.isAfter(dayjs()) ? localDate() : time).fromNow();
}

const inWords =
  (arabic: (count: number) => string, one: TranslationKey, many: TranslationKey) => (count: number) =>
    appConfig.lang === 'ar' ? arabic(count) : `${count} ${strings(count === 1 ? one : many)}`;

export const countDays = inWords(days, 'day', 'days');
export const countNights = inWords(nights, 'total_nights', 'total_nights');
export const countMonths = inWords(months, 'month', 'months');

export const diff = (date: DateValue, unit: ManipulateType) => dayjs().diff(date, unit);
