import { appConfig } from '@/app/core/config';
import { findListingId } from './findListingId';

jest.mock('@/app/core/config', () => ({ appConfig: {} }));

test.each([
  ['https://homes24.sa/ad/123?utm_source=7', 123],
  ['https://homes24.sa/ad/', undefined],
  ['https://elsewhere.sa/ad/123', undefined],
])('%s leads to the listing %s', (text, id) => {
  appConfig.listingLinkMarker = 'homes24.sa/ad';
  expect(findListingId(text)).toBe(id);
  appConfig.listingLinkMarker = '';
  expect(findListingId(text)).toBeUndefined();
});
