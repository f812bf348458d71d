import { storage } from '@/platform/storage';
import { appConfig, setupConfig } from './config';
import { captureException } from './crashReporting';
import { aText, listOf } from './shapes';
import { getFromStorage, multiRemoveFromStorage, setInStorage, storageKey } from './storage';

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

const words = storageKey('words', listOf(aText), []);

test.each([
  ['what was written', '["a", ""]', ['a', '']],
  ['the sound part of it', '["a", 5, null]', ['a']],
  ['nothing for null', 'null', []],
  ['nothing for another shape', '{}', []],
  ['nothing for half a text', '["a", "b', []],
])('reads %s', async (_, stored, expected) => {
  await storage.setItem('words', stored);
  expect(await getFromStorage(words)).toEqual(expected);
});

test('keeps values as JSON until they are removed', async () => {
  const language = storageKey('last_language', aText, 'ar');
  await setInStorage(language, 'en');
  expect(await storage.getItem('last_language')).toBe('"en"');
  expect(await getFromStorage(language)).toBe('en');
  expect(await multiRemoveFromStorage([language])).toBe(true);
  expect(await getFromStorage(language)).toBe('ar');
});

test('a broken store is reported and never thrown; what it did not take holds for this run', async () => {
  const broken = new Error('full');
  for (const call of [storage.getItem, storage.setItem, storage.removeItems]) {
    jest.mocked(call as () => Promise<void>).mockRejectedValueOnce(broken);
  }
  expect(await getFromStorage(words)).toEqual([]);
  await setInStorage(words, ['new']);
  expect(await getFromStorage(words)).toEqual(['new']);
  expect(await multiRemoveFromStorage([words])).toBe(false);
  expect(jest.mocked(captureException).mock.calls).toEqual([
    [broken, { storage: 'words' }],
    [broken, { storage: 'words' }],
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
