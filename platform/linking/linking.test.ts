import { isAllowedUrl } from './allowedUrls';
import { toWebMapUrl } from './toWebMapUrl';

test.each([
  ['https://example.test/page', true],
  ['HTTP://example.test', true],
  ['tel:0512345678', true],
  ['mailto:a@example.test', true],
  ['geo:0,0?q=24.7,46.6', true],
  ['google.navigation:q=24.7+46.6', true],
  ['tarviksa://ad/123', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['intent://scan/#Intent;end', false],
  ['file:///data/token', false],
  ['data:text/html,x', false],
  ['httpsx://example.test', false],
  ['example.test', false],
  ['', false],
])('allows %j: %s', (address, allowed) => {
  expect(isAllowedUrl(address)).toBe(allowed);
});

test.each([
  ['geo:0,0?q=24.71,46.67', 'https://www.openstreetmap.org/?mlat=24.71&mlon=46.67#map=16/24.71/46.67'],
  [
    'google.navigation:q=24.71+46.67',
    'https://www.openstreetmap.org/?mlat=24.71&mlon=46.67#map=16/24.71/46.67',
  ],
  ['https://example.test/?q=1,2', 'https://example.test/?q=1,2'],
])('opens %s in a browser as %s', (address, expected) => {
  expect(toWebMapUrl(address)).toBe(expected);
});
