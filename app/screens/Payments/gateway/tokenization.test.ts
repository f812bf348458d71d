import {
  encodeFetchTokenRequestBody,
  formatExpireDate,
  parsePayfortTokenizationResponse,
} from './tokenization';

test('encodes the card form for the gateway', () => {
  expect(formatExpireDate('1', '30')).toBe('3001');
  expect(encodeFetchTokenRequestBody({ a: 'x y&=', 'b/': "-_.!~*'()" })).toBe("a=x%20y%26%3D&b%2F=-_.!~*'()");
});

test.each([
  ['JSON', '{\n"response_code": "18000"\n}', 'https://g.example/done', '18000'],
  [
    'a web page with JSON',
    '<script>var a = {"response_code":"18000"}; {}</script>',
    'https://g.example',
    '18000',
  ],
  ['a URL', '<p>{ broken</p>', 'https://g.example/?a=&response_code=00016&b=%20#c=1', '00016'],
])('finds the result in %s', (_, text, address, code) => {
  expect(parsePayfortTokenizationResponse(text, address)).toHaveProperty('response_code', code);
});
