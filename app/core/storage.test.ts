import { storage } from '@/platform/storage';
import { appConfig, setupConfig } from './config';
import { captureException } from './crashReporting';
import { createListParser, parseString } from './parsers';
import { defineStorageKey, getFromStorage, multiRemoveFromStorage, setInStorage } from './storage';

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

const words = defineStorageKey('words', createListParser(parseString), []);

test.each([
  ['a stored list', '["a", ""]', ['a', '']],
  ['the valid items of a list', '["a", 5, null]', ['a']],
  ['an empty list for null', 'null', []],
  ['an empty list for data of another type', '{}', []],
  ['an empty list for incomplete JSON', '["a", "b', []],
])('reads %s', async (_, stored, expected) => {
  await storage.setItem('words', stored);
  expect(await getFromStorage(words)).toEqual(expected);
});

test('keeps values as JSON until they are removed', async () => {
  const language = defineStorageKey('last_language', parseString, 'ar');
  await setInStorage(language, 'en');
  expect(await storage.getItem('last_language')).toBe('"en"');
  expect(await getFromStorage(language)).toBe('en');
  expect(await multiRemoveFromStorage([language])).toBe(true);
  expect(await getFromStorage(language)).toBe('ar');
});

test('reports storage errors without throwing, and keeps unsaved values in memory', async () => {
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

test('creates the device token once and keeps it', async () => {
  await setupConfig();
  const token = appConfig.tokens.device;
  expect(token).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  appConfig.tokens.device = null;
  await setupConfig();
  expect(appConfig.tokens.device).toBe(token);
});
