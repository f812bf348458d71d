import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { storage } from '.';

test('stores only the auth token in SecureStore, and everything else in AsyncStorage', async () => {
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

describe('an auth token that an earlier version stored in AsyncStorage', () => {
  /** Starts the app with an old token in AsyncStorage, and with `secret` as the token in SecureStore. */
  async function startAppWith({ secret }: { secret?: string }) {
    let modules = { storage, asyncStorage: AsyncStorage, secureStore: SecureStore };
    jest.isolateModules(() => {
      const asyncStorage = require('@react-native-async-storage/async-storage').default;
      modules = { storage: require('.').storage, asyncStorage, secureStore: require('expo-secure-store') };
    });
    await modules.asyncStorage.setItem('token', '"former"');
    if (secret) await SecureStore.setItemAsync('token', secret);
    else await SecureStore.deleteItemAsync('token');
    return modules;
  }

  test.each([
    ['moves to SecureStore', undefined, '"former"'],
    ['is deleted if there is a newer token', '"newer"', '"newer"'],
    ['is deleted if the user has signed out since', '""', '""'],
  ])('%s', async (_, secret, expected) => {
    const { storage, asyncStorage } = await startAppWith({ secret });
    expect(await storage.getItem('token')).toBe(expected);
    expect(await SecureStore.getItemAsync('token')).toBe(expected);
    expect(await asyncStorage.getItem('token')).toBeNull();
  });

  test('does not replace a token that is written at the same time', async () => {
    const { storage, secureStore } = await startAppWith({});
    let writing: Promise<void> | undefined;
    jest.spyOn(secureStore, 'getItemAsync').mockImplementationOnce(async () => {
      writing = storage.setItem('token', '"newer"');
      return null;
    });
    await storage.getItem('token');
    await writing;
    expect(await storage.getItem('token')).toBe('"newer"');
  });

  test('stays valid if SecureStore fails', async () => {
    const { storage, asyncStorage, secureStore } = await startAppWith({});
    jest.spyOn(secureStore, 'setItemAsync').mockRejectedValueOnce(new Error('No key'));
    expect(await storage.getItem('token')).toBe('"former"');
    expect(await asyncStorage.getItem('token')).toBe('"former"');
  });
});
