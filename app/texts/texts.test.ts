import dayjs from 'dayjs';
import { I18nManager } from 'react-native';
import { appConfig } from '@/app/core/config';
import { storage } from '@/platform/storage';
import {
  asTranslationKey,
  convertSecondsToMMSS,
  dateTimeFormat,
  diff,
  formatDateTime,
  formatDateTime24hours,
  formatTime,
  fromToNow,
  localDate,
  setupLanguage,
  shortFormat,
  shortFormatWithMonthName,
  strings,
  switchLanguage,
  unixFormat,
  utc,
} from '.';

jest.mock('@/app/core/crashReporting', () => ({
  captureException: jest.fn(),
  setCrashReportUser: jest.fn(),
}));
jest.mock('@/platform/analytics', () => ({
  analytics: { setDefaultEventParameters: jest.fn(), setUserProperties: jest.fn() },
}));

afterEach(() => {
  appConfig.lang = 'ar';
});

describe('strings', () => {
  test('returns the text in the current language, and unknown keys unchanged', () => {
    expect(strings('tarvik')).toBe('ترفيك');
    appConfig.lang = 'en';
    expect(strings('tarvik')).toBe('TARVIK');
    expect(strings('ad_status_0')).toBe('');
    expect(strings(undefined)).toBe('');
    expect(strings(asTranslationKey('status_NEVER_HEARD'))).toBe('status_NEVER_HEARD');
    expect(strings(asTranslationKey('{{a}} {{a}} {{ a }}'), { a: 0, ' a ': false })).toBe('0 0 false');
  });

  test.each([
    ['an object fills the placeholders by name', 'version', { version: '3.1', other: 'x' }, 'Version 3.1'],
    [
      'a text fills every placeholder',
      'permission_blocked',
      'camera',
      expect.stringContaining('access to camera perm'),
    ],
    [
      '0 is shown, and null leaves the placeholder empty',
      'area_from_to',
      { from: 0, to: null },
      'From 0 m2 to  m2',
    ],
    ['special characters in values are kept', 'version', { version: '$&' }, 'Version $&'],
    ['an empty text leaves the placeholder', 'version', '', 'Version {{version}}'],
    ['other placeholders stay', 'picker_image_count', { d: 1 }, '%1$d images'],
  ] as const)('%s', (_, key, params, text) => {
    appConfig.lang = 'en';
    expect(strings(key, params)).toEqual(text);
  });
});

describe('language', () => {
  test.each([
    ['"en"', 'en'],
    ['english', 'en'],
    ['"fr"', 'ar'],
    [null, 'ar'],
  ])('with %s in storage, the app starts in %s', async (stored, lang) => {
    if (stored === null) await storage.removeItems(['last_language']);
    else await storage.setItem('last_language', stored);
    await setupLanguage();
    expect(appConfig.lang).toBe(lang);
    expect(await storage.getItem('last_language')).toBe(JSON.stringify(lang));
  });

  test('switches immediately, and resolves once the choice is stored', async () => {
    const forceRTL = jest.spyOn(I18nManager, 'forceRTL');
    let finish = () => {};
    const write = jest
      .spyOn(storage, 'setItem')
      .mockReturnValueOnce(new Promise<void>((resolve) => (finish = resolve)));
    const restart = jest.fn();
    const switched = switchLanguage('en').then(restart);
    expect(appConfig.lang).toBe('en');
    expect(forceRTL).toHaveBeenLastCalledWith(false);
    await new Promise(setImmediate);
    expect(restart).not.toHaveBeenCalled();
    finish();
    await switched;
    expect(write).toHaveBeenCalledWith('last_language', '"en"');
  });
});

describe('dates', () => {
  const noon = new Date(2026, 2, 5, 12, 30);

  test('are formatted in the current language, always with the digits 0-9', () => {
    expect(shortFormat(noon, '-')).toBe('2026-03-05');
    expect(shortFormatWithMonthName(noon)).toBe('2026/مارس/05');
    expect(formatTime(noon)).toBe('12:30\u00a0م');
    expect(formatDateTime24hours(noon)).toBe('2026/03/05 - 12:30');
    appConfig.lang = 'en';
    expect(formatDateTime(noon, '.')).toBe('2026.03.05 12:30\u00a0PM');
    expect(localDate(noon).format('MMM')).toBe('Mar');
    expect(dayjs(noon).format('MMMM')).toBe('مارس');
  });

  test('are formatted in English for UTC, in both languages', () => {
    const instant = Date.UTC(2026, 0, 2, 23, 5);
    expect(dateTimeFormat(instant, true)).toBe('02-Jan-2026 11:05\u00a0PM');
    expect(unixFormat(utc(instant).add(1, 'day'))).toBe(String(instant / 1000 + 86400));
    expect([75, 3600, 59.9].map(convertSecondsToMMSS)).toEqual(['01:15', '00:00', '00:59']);
  });

  test("a missing date counts as now, and an invalid date doesn't throw", () => {
    jest.useFakeTimers({ now: noon });
    const today = shortFormat();
    jest.useRealTimers();
    expect(today).toBe('2026/03/05');
    expect(shortFormat('never')).toBe('Invalid Date');
    expect(unixFormat('never')).toBe('Invalid Date');
  });

  test.each([
    [2, 'day', 'منذ يومين'],
    [9, 'day', 'منذ 9 أيام'],
    [15, 'day', 'منذ 15 يومًا'],
    [20, 'minute', 'منذ 20 دقيقة'],
    // The device's clock is slow, so the date seems to be in the future.
    [-3, 'hour', 'منذ ثوان'],
  ] as const)('%i %ss ago: uses the Arabic noun form for this number', (count, unit, phrase) => {
    expect(fromToNow(dayjs().subtract(count, unit))).toBe(phrase);
  });

  test('a difference is in whole units', () => {
    const birthday = dayjs().subtract(20, 'year').add(1, 'day');
    expect(diff(birthday, 'years')).toBe(19);
    expect(diff(dayjs().add(36, 'hour'), 'days')).toBe(-1);
  });
});
