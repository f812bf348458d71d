import { measureLowestCpuTime } from '@/testing/measureLowestCpuTime';
import { splitMessageText } from './splitMessageText';

const getPressableParts = (text: string) =>
  splitMessageText(text)
    .filter(({ kind }) => kind !== 'text')
    .map((part) => part.text);

test.each([
  ['See https://a.test/b?c=1, or #123', ['https://a.test/b?c=1', '#123']],
  ['site https://a.test and me@b.test', ['https://a.test']],
  ['write to me@b.test', ['me@b.test']],
  ['write to Ahmad.S@B.Test', ['Ahmad.S@B.Test']],
  ['##123 and #الإيجار-اليومي.', ['##123', '#الإيجار-اليومي']],
  ['#12,345 riyals', []],
  ['#fees, then https://a.test', ['https://a.test']],
  ['nothing # here', []],
])('finds the links and hashtags in "%s"', (text, expected) => {
  expect(getPressableParts(text)).toEqual(expected);
  expect(splitMessageText(text).map((part) => part.text)).toEqual(expect.arrayContaining(expected));
  expect(
    splitMessageText(text)
      .map((part) => part.text)
      .join(''),
  ).toBe(text);
});

test('removes direction marks that would display the letters of a link in reverse', () => {
  expect(splitMessageText('\u202ehttps://a.te\u2067st/moc.knab\u202c #1')).toEqual([
    { kind: 'link', text: 'https://a.test/moc.knab' },
    { kind: 'text', text: ' ' },
    { kind: 'hashtag', text: '#1' },
  ]);
  expect(splitMessageText('\u202a+966 51\u202c')).toEqual([{ kind: 'text', text: '\u202a+966 51\u202c' }]);
});

test('splits very long words about as fast as short ones', async () => {
  const short = await measureLowestCpuTime(() => splitMessageText('words '.repeat(7000)));
  const endless = await measureLowestCpuTime(() =>
    splitMessageText(`${'a'.repeat(20000)} ${'a.'.repeat(10000)}@`),
  );
  expect(endless).toBeLessThan(short * 50);
});
