import { openAllowedUrl } from '@/platform/linking';
import {
  calculatePolygon,
  callNumber,
  floatRegion,
  formatPhoneDisplay,
  getVersionCode,
  isEmpty,
  isInsideSaudi,
  isListingRecentlyCreatedOrUpdated,
  isRegionsClose,
  isValidRegion,
  mergePages,
  parseListingNumber,
  parseNumberInput,
} from '.';

jest.mock('@/app/texts', () => ({ strings: (key: string) => key }));
jest.mock('@/ui-kit', () => ({ ...jest.requireActual('@/ui-kit'), toast: jest.fn() }));
jest.mock('@/platform/linking', () => ({ openAllowedUrl: jest.fn(async () => undefined) }));

test.each([
  ['512345678', 'tel:0512345678'],
  [512345678, 'tel:0512345678'],
  ['0512345678', 'tel:0512345678'],
  ['+966512345678', 'tel:+966512345678'],
  ['00966512345678', 'tel:00966512345678'],
  ['920001234', 'tel:920001234'],
  ['', undefined],
  [null, undefined],
])('calls %s by opening %s', async (phone, address) => {
  jest.mocked(openAllowedUrl).mockClear();
  await callNumber(phone);
  expect(jest.mocked(openAllowedUrl).mock.calls.flat()).toEqual(address ? [address] : []);
});

const region = { latitude: 24, longitude: 46, latitudeDelta: 0.3, longitudeDelta: 0.5 };

test('searches an area smaller than the visible region', () => {
  const corners = calculatePolygon(region).map(({ lat, lng }) =>
    [lat.toFixed(6), lng.toFixed(6)].map(Number),
  );
  expect(corners).toEqual([
    [23.9, 46.2],
    [24.1, 46.2],
    [24.1, 45.8],
    [23.9, 45.8],
  ]);
});

test.each([
  ['moved by 50 metres', { latitude: 24.00045 }, true],
  ['moved by a kilometre', { latitude: 24.009 }, false],
  ['zoomed', { latitudeDelta: 0.31 }, false],
  ['incomplete', { latitudeDelta: undefined }, false],
])('compares a region with another one that is %s', (_, change, close) => {
  expect(isRegionsClose(region, { ...region, ...change } as typeof region)).toBe(close);
});

test.each([
  [24.76, 46.7, true],
  [16.8833333, 42.55, true],
  [33, 40, false],
  [25.3, 51.2, false],
])('returns whether %d, %d is inside Saudi Arabia: %p', (latitude, longitude, inside) => {
  expect(isInsideSaudi(latitude, longitude)).toBe(inside);
});

test('accepts a region only if all its values are numbers', () => {
  const stored = { latitude: '24', longitude: '46', latitudeDelta: '0.3', longitudeDelta: 0.5 };
  expect(isValidRegion(stored as never)).toBe(false);
  expect(isValidRegion(null)).toBe(false);
  expect(floatRegion(stored)).toEqual({ ...region, zoom: 8 });
});

test('joins the lists of all pages without duplicates', () => {
  const pages = [
    { list: [{ id: 1 }, { id: 2, first: true }] },
    undefined,
    {},
    { list: [{ id: 2 }, { id: 3 }] },
  ];
  expect(mergePages(pages, 'list')).toEqual([{ id: 1 }, { id: 2, first: true }, { id: 3 }]);
  expect(mergePages(pages, 'list', '')).toHaveLength(4);
  expect(mergePages(undefined, 'list')).toEqual([]);
});

test('returns a higher code for a newer version', () => {
  expect(getVersionCode('3.10.5')).toBeGreaterThan(getVersionCode('3.9.99'));
  expect(['v3.1.63-1', '20310', 'newest'].map(getVersionCode)).toEqual([30163, 0, 0]);
});

test.each([
  ['512345678', '0512 345 678'],
  ['0512345678', '0051 234 56 78'],
])('formats the phone number %s as %s', (phone, shown) => expect(formatPhoneDisplay(phone)).toBe(shown));

test.each([undefined, 0, '', '  ', [], {}])('%p is empty', (value) => expect(isEmpty(value)).toBe(true));
test.each([1, 'a', [0], { a: 0 }])('%p is not empty', (value) => expect(isEmpty(value)).toBe(false));

test('treats a listing as recent for five minutes after its last change', () => {
  const now = Date.now() / 1000;
  expect(isListingRecentlyCreatedOrUpdated({ create_time: now - 86400, last_update: now - 120 })).toBe(true);
  expect(isListingRecentlyCreatedOrUpdated({ create_time: now - 86400, last_update: now - 400 })).toBe(false);
  expect(isListingRecentlyCreatedOrUpdated({ create_time: now })).toBe(false);
});

test.each([
  [' 150.5 ', 150.5],
  ['٢٫٥', 2.5],
  ['0', 0],
  ['3,500,000', 3500000],
  ['3٬500٬000٫5', 3500000.5],
  ['٣٬٥٠٠ ٠٠٠', 3500000],
  ['3 500 000', 3500000],
  ['35,00', undefined],
  ['1.2.3', undefined],
  [' ', undefined],
])('parses the number input "%s"', (text, number) => {
  expect(parseNumberInput(text)).toBe(number);
});

test.each([
  ['5203869', 5203869],
  [' #٥٢٠٣٨٦٩', 5203869],
  ['5,203,869', 5203869],
  ['5203869.5', undefined],
  ['0', undefined],
  ['#', undefined],
])('parses the listing number "%s"', (text, number) => {
  expect(parseListingNumber(text)).toBe(number);
});
