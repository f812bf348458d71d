import { getTourUrl } from './tourUrl';

test.each([
  ['https://tours.example/1', 'https://tours.example/1'],
  ['tours.example:8080/1', 'https://tours.example:8080/1'],
  [' //tours.example', 'https://tours.example'],
  ['javascript:alert(1)', undefined],
  ['intent://scan/#Intent;end', undefined],
  ['', undefined],
  [null, undefined],
])('the tour %p opens %p', (link, url) => {
  expect(getTourUrl(link)).toBe(url);
});
