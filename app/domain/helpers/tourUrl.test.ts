import { getTourUrl, isTourLinkOnDomain } from './tourUrl';

test.each([
  ['https://tours.example/1', 'https://tours.example/1'],
  ['tours.example:8080/1', 'https://tours.example:8080/1'],
  [' //tours.example', 'https://tours.example'],
  ['javascript:alert(1)', undefined],
  ['intent://scan/#Intent;end', undefined],
  ['', undefined],
  [null, undefined],
])('the tour link %p opens %p', (link, url) => {
  expect(getTourUrl(link)).toBe(url);
});

test.each([
  ['https://tours.example/show/?m=1', true],
  [' My.Tours.Example/show ', true],
  ['http://tours.example:8080', true],
  ['https://nottours.example', false],
  ['https://tours.example.evil.com', false],
  ['https://evil.com/tours.example', false],
  ['https://tours.example@evil.com', false],
  ['ftp://tours.example', false],
  ['tours', false],
  ['https://', false],
])('returns whether %p is on the domain of the tour provider: %p', (link, isTour) => {
  expect(isTourLinkOnDomain('tours.example', link)).toBe(isTour);
  expect(isTourLinkOnDomain('', link)).toBe(false);
});
