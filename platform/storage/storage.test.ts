import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { storage } from '.';

test('the login token lies in the encrypted store alone, all else in the open one', async () => {
  await storage.setItem('token', '"secret"');
  await storage.setItem('favorites', '{}');

  expect(await storage.getItem('token')).toBe('"secret"');
  expect(await storage.getItem('favorites')).toBe('{}');
  expect(await AsyncStorage.getAllKeys()).toEqual(['favorites']);
  expect(await SecureStore.getItemAsync('favorites')).toBeNull();

  await storage.removeItems(['token', 'favorites']);
  expect(await storage.getItem('token')).toBeNull();
  expect(await storage.getItem('favorites')).toBeNull();
});

describe('a login that an earlier version has left in the open store', () => {
  /** The next start of the app. */
  async function startWith({ secret }: { secret?: string }) {
    let started = { storage, open: AsyncStorage, secure: SecureStore };
    jest.isolateModules(() => {
      const open = require('@react-native-async-storage/async-storage').default;
      started = { storage: require('.').storage, open, secure: require('expo-secure-store') };
    });
    await started.open.setItem('token', '"former"');
    if (secret) await SecureStore.setItemAsync('token', secret);
    else await SecureStore.deleteItemAsync('token');
    return started;
  }

  test.each([
    ['moves to the encrypted one', undefined, '"former"'],
    ['goes where there is a newer one', '"newer"', '"newer"'],
    ['goes where its user has signed out since', '""', '""'],
  ])('%s', async (_, secret, expected) => {
    const { storage, open } = await startWith({ secret });
    expect(await storage.getItem('token')).toBe(expected);
    expect(await SecureStore.getItemAsync('token')).toBe(expected);
    expect(await open.getItem('token')).toBeNull();
  });

  test('never takes the place of one that is written meanwhile', async () => {
    const { storage, secure } = await startWith({});
    let written: Promise<void> | undefined;
    jest.spyOn(secure, 'getItemAsync').mockImplementationOnce(async () => {
      written = storage.setItem('token', '"newer"');
      return null;
    });
    await storage.getItem('token');
    await written;
    expect(await storage.getItem('token')).toBe('"newer"');
  });

  test('still counts when the encrypted one does not take it', async () => {
    const { storage, open, secure } = await startWith({});
    jest.spyOn(secure, 'setItemAsync').mockRejectedValueOnce(new Error('No key'));
    expect(await storage.getItem('token')).toBe('"former"');
    expect(await open.getItem('token')).toBe('"former"');
  });
});
