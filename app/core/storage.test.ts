import { storage } from '@/platform/storage';
import { appConfig, setupConfig } from './config';
import { captureException } from './crashReporting';
import { getFromStorage, multiRemoveFromStorage, setInStorage } from './storage';

jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));
jest.mock('./crashReporting', () => ({ captureException: jest.fn() }));
jest.mock('@/platform/storage', () => {
  const items = new Map<string, string>();
  return {
    storage: {
      getItem: jest.fn(async (key: string) => items.get(key) ?? null),
      setItem: jest.fn(async (key: string, value: string) => void items.set(key, value)),
      removeItems: jest.fn(async (keys: string[]) => {
        for (const key of keys) items.delete(key);
      }),
    },
  };
});

test.each([
  ['an empty text', '""', ''],
  ['zero', '0', 0],
  ['false', 'false', false],
  ['a text that is no JSON', 'abc', 'abc'],
  ['null', 'null', 'fallback'],
])('reads %s', async (_, stored, expected) => {
  await storage.setItem('key', stored);
  expect(await getFromStorage('key', 'fallback')).toBe(expected);
});

test('keeps values as JSON until they are removed', async () => {
  await setInStorage('last_language', 'en');
  expect(await storage.getItem('last_language')).toBe('"en"');
  expect(await getFromStorage('last_language')).toBe('en');
  expect(await multiRemoveFromStorage(['last_language'])).toBe(true);
  expect(await getFromStorage('last_language', 'ar')).toBe('ar');
  expect(await getFromStorage('last_language')).toBeNull();
});

test('a broken store is reported and never thrown', async () => {
  const broken = new Error('full');
  for (const call of [storage.getItem, storage.setItem, storage.removeItems]) {
    jest.mocked(call as () => Promise<void>).mockRejectedValueOnce(broken);
  }
  expect(await getFromStorage('favorites', [])).toEqual([]);
  await setInStorage('favorites', [1]);
  expect(await multiRemoveFromStorage(['favorites'])).toBe(false);
  expect(jest.mocked(captureException).mock.calls).toEqual([
    [broken, { storage: 'favorites' }],
    [broken, { storage: 'favorites' }],
    [broken],
  ]);
});

test('the device token is made once and kept', async () => {
  await setupConfig();
  const token = appConfig.tokens.device;
  expect(token).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  appConfig.tokens.device = null;
  await setupConfig();
  expect(appConfig.tokens.device).toBe(token);
});
