import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { storage } from '.';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-secure-store', () => {
  const values = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => values.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void values.set(key, value),
    deleteItemAsync: async (key: string) => void values.delete(key),
  };
});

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
