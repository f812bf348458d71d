import { appConfig } from '@/app/core/config';
import { toImageSource } from './TarvikImage';

test('a remote picture carries the one "Referer" and its own priority; an asset passes unchanged', () => {
  const headers = { Referer: appConfig.imageReferer };
  expect(toImageSource({ uri: 'a', headers: { Other: 'x' } })).toEqual({
    uri: 'a',
    priority: 'high',
    headers,
  });
  expect(toImageSource({ uri: 'a', priority: 'low' })).toEqual({ uri: 'a', priority: 'low', headers });
  expect(toImageSource(7)).toBe(7);
});
