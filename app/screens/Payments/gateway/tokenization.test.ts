import {
  encodeFetchTokenRequestBody,
  formatExpireDate,
  parsePayfortTokenizationResponse,
} from './tokenization';

test('a form is encoded as the gateway reads it', () => {
  expect(formatExpireDate('1', '30')).toBe('3001');
  expect(encodeFetchTokenRequestBody({ a: 'x y&=', 'b/': "-_.!~*'()" })).toBe("a=x%20y%26%3D&b%2F=-_.!~*'()");
});

test.each([
  ['a record', '{\n"response_code": "18000"\n}', 'https://g.example/done', '18000'],
  ['a page with one', '<script>var a = {"response_code":"18000"}; {}</script>', 'https://g.example', '18000'],
  ['an address', '<p>{ broken</p>', 'https://g.example/?a=&response_code=00016&b=%20#c=1', '00016'],
])('the result is found in %s', (_, text, address, code) => {
  expect(parsePayfortTokenizationResponse(text, address)).toHaveProperty('response_code', code);
});
