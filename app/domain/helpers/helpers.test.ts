import { cleanObj, filterObjectsByProperty, findByPropertyIndex } from './records';
import {
  appendZeroToPhone,
  findHashtags,
  getFileName,
  matchesSearchText,
  numberWithCommas,
  truncateText,
} from './texts';
import { isNationalId, isOnlyNumber, isValidNumber, isValidPhone, validateEmail } from './validators';

const validatorCases: [(value: string) => boolean, string[], string[]][] = [
  [
    isValidPhone,
    ['0512345678', '512345678', '966512345678', '+966512345678', '00966512345678'],
    ['051234567', '05123456789', '0112345678', '05 12345678', '', '٠٥١٢٣٤٥٦٧٨', '0512345678\n'],
  ],
  [isNationalId, ['1234567890', '2234567890'], ['3234567890', '123456789', '12345678901']],
  [
    validateEmail,
    ['Sara.Ali@Example.com', 'a@[300.1.1.1]', '"two words"@mail.sa', 'س@mail.sa'],
    ['a@mail.s', 'a@mail.s4', 'a@mail.sa ', 'a..b@mail.sa', '.a@mail.sa', 'a@mail', 'mail.sa', ''],
  ],
  [isOnlyNumber, ['0', '0123'], ['', '-1', '1.5', '1,000', ' 1', '١']],
];

test.each(validatorCases)('%p accepts valid and rejects invalid texts', (isValid, right, wrong) => {
  expect(right.filter((text) => !isValid(text))).toEqual([]);
  expect(wrong.filter(isValid)).toEqual([]);
});

test('0 is a valid number, and no validator accepts a missing value', () => {
  expect([0, 5, '0', true, []].every(isValidNumber)).toBe(true);
  expect([null, undefined, false, Number.NaN, ''].some(isValidNumber)).toBe(false);
  expect([isValidPhone, isNationalId, validateEmail, isOnlyNumber].some((check) => check(undefined))).toBe(
    false,
  );
});

test.each([
  [500000, '500,000'],
  ['500,000', '500,000'],
  [999, '999'],
  [-1234567, '-1,234,567'],
  [1234.5678, '1,234.57'],
  ['0.12345', '0.12345'],
  [0, '0'],
  ['-', '-'],
  [null, ''],
])('formats %p as "%s"', (value, text) => {
  expect(numberWithCommas(value)).toBe(text);
});

test('truncates texts, adds the zero to phone numbers, finds hashtags, and removes file extensions', () => {
  expect(['12345678', '123456789', '1234567🌹'].map((text) => truncateText(text, 8))).toEqual([
    '12345678',
    '12345678...',
    '1234567...',
  ]);
  expect([512345678, '0512345678', '966512345678'].map(appendZeroToPhone)).toEqual([
    '0512345678',
    '0512345678',
    '966512345678',
  ]);
  expect(findHashtags('انظر #طلباتي_الجديدة، و ##map. نهاية')).toEqual(['#طلباتي_الجديدة', '##map']);
  expect([findHashtags('none'), findHashtags(undefined)]).toEqual([null, null]);
  expect(getFileName('my.video.mp4')).toBe('my.video');
});

test.each([
  ['Jeddah', 'jed ', true],
  ['جدة', 'جده', true],
  ['أبها', 'ابها', true],
  ['الأحساء', 'الاحسا', true],
  ['حي المؤتمرات', 'الموتمرات', true],
  ['منى', 'مني', true],
  ['الرِّياض', 'الرياض', true],
  ['جدة', '', true],
  ['جدة', 'جدر', false],
])('returns whether %s matches the search text "%s": %p', (text, typed, isFound) => {
  expect(matchesSearchText(text, typed)).toBe(isFound);
});

test('removes duplicates from lists, and null values from objects', () => {
  const list = [
    { id: 1, name: 'a' },
    { id: 2, name: 'b' },
    { id: 1, name: 'c' },
  ];
  expect(filterObjectsByProperty(list, 'id')).toEqual(list.slice(0, 2));
  expect(filterObjectsByProperty(undefined, 'id')).toBeUndefined();
  expect(findByPropertyIndex([undefined, ...list], 'id', 2)).toBe(2);
  expect(findByPropertyIndex([{ id: 0 }], 'id', 0)).toBeNull();
  const record = { a: 0, b: false, c: '', d: null, e: undefined };
  cleanObj(record);
  expect(Object.keys(record)).toEqual(['a', 'b', 'c']);
});
