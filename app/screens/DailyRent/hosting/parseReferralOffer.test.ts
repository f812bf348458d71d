import { appConfig } from '@/app/core/config';
import { parseReferralOffer } from './parseReferralOffer';

test.each([
  [
    'in both languages',
    '{"ar": {"description": "أ"}, "en": {"description": "E", "list": ["1"]}}',
    'E',
    ['1'],
  ],
  ['in the other language only', '{"ar": {"description": "أ"}}', undefined, []],
  ['that is not JSON', 'Welcome', undefined, []],
  ['that is null', 'null', undefined, []],
  ['that is empty', '', undefined, []],
])('parses an offer %s', (_, text, description, list) => {
  appConfig.lang = 'en';
  const offer = parseReferralOffer(text);
  expect([offer.description, offer.list]).toEqual([description, list]);
});
