import { appConfig } from '@/app/core/config';
import { readReferralOffer } from './readReferralOffer';

test.each([
  ['both languages', '{"ar": {"description": "أ"}, "en": {"description": "E", "list": ["1"]}}', 'E', ['1']],
  ['the other language alone', '{"ar": {"description": "أ"}}', undefined, []],
  ['no JSON', 'Welcome', undefined, []],
  ['a null', 'null', undefined, []],
  ['nothing', '', undefined, []],
])('an offer in %s', (_, text, description, list) => {
  appConfig.lang = 'en';
  const offer = readReferralOffer(text);
  expect([offer.description, offer.list]).toEqual([description, list]);
});
