import { appConfig } from '@/app/core/config';
import { findListingIdInScannedCode } from './findListingIdInScannedCode';

jest.mock('@/app/core/config', () => ({ appConfig: {} }));

test.each([
  ['https://homes24.sa/ad/123?utm_source=7', 123],
  ['https://homes24.sa/ad/', undefined],
  ['https://elsewhere.sa/ad/123', undefined],
])('reads from %s the listing id %s', (text, id) => {
  appConfig.listingLinkMarker = 'homes24.sa/ad';
  expect(findListingIdInScannedCode(text)).toBe(id);
  appConfig.listingLinkMarker = '';
  expect(findListingIdInScannedCode(text)).toBeUndefined();
});
