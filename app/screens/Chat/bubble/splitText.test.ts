import { cost } from '@/testing/cost';
import { splitText } from './splitText';

const pressable = (text: string) =>
  splitText(text)
    .filter(({ kind }) => kind !== 'text')
    .map((piece) => piece.text);

test.each([
  ['See https://a.test/b?c=1, or #123', ['https://a.test/b?c=1', '#123']],
  ['site https://a.test and me@b.test', ['https://a.test']],
  ['write to me@b.test', ['me@b.test']],
  ['write to Ahmad.S@B.Test', ['Ahmad.S@B.Test']],
  ['##123 and #الإيجار-اليومي.', ['##123', '#الإيجار-اليومي']],
  ['#12,345 riyals', []],
  ['#fees, then https://a.test', ['https://a.test']],
  ['nothing # here', []],
])('%s', (text, expected) => {
  expect(pressable(text)).toEqual(expected);
  expect(splitText(text).map((piece) => piece.text)).toEqual(expect.arrayContaining(expected));
  expect(
    splitText(text)
      .map((piece) => piece.text)
      .join(''),
  ).toBe(text);
});

test('no mark turns the letters of a link round', () => {
  expect(splitText('\u202ehttps://a.te\u2067st/moc.knab\u202c #1')).toEqual([
    { kind: 'link', text: 'https://a.test/moc.knab' },
    { kind: 'text', text: ' ' },
    { kind: 'hashtag', text: '#1' },
  ]);
  expect(splitText('\u202a+966 51\u202c')).toEqual([{ kind: 'text', text: '\u202a+966 51\u202c' }]);
});

test('endless words take about as long as short ones', async () => {
  const short = await cost(() => splitText('words '.repeat(7000)));
  const endless = await cost(() => splitText(`${'a'.repeat(20000)} ${'a.'.repeat(10000)}@`));
  expect(endless).toBeLessThan(short * 50);
});
