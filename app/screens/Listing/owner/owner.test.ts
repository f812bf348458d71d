import type { ShownListing } from '@/app/domain';
import { getReportReasonForLowRating } from './RateUserPopup';
import { whatsappLink } from './whatsappLink';

test('puts the whole address into the WhatsApp greeting', () => {
  const listing = { id: 7, address: 'A & B #3' } as ShownListing;
  const link = new URL(whatsappLink('https://wa.me/966512345678', listing, 'فيلا للبيع'));
  expect(link.pathname).toBe('/966512345678');
  expect(link.searchParams.get('text')).toMatch(
    /^السلام عليكم\n {2}أتواصل معك بخصوص إعلانكم على موقع ترفيك \(فيلا للبيع في A & B #3\)\n {2}.*\/ad\/7$/,
  );
});

test.each([
  [2, ['wrong_price', 'wrong_location'], 'wrong_location'],
  [1, ['wrong_price', 'helpful'], 'wrong_price'],
  [1, [], undefined],
  [5, ['wrong_price', 'helpful'], undefined],
  [2, ['impolite_response'], 'other'],
] as const)('score %i for %j reports %s', (score, reasons, expected) => {
  expect(getReportReasonForLowRating(score, [...reasons])).toBe(expected);
});
