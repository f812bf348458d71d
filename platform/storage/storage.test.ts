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
