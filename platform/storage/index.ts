import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import type { KeyValueStorage } from './types';

// Whoever holds the login token is signed in: it never lies in the open store.
const isSecret = (key: string) => key === 'token';

export const storage: KeyValueStorage = {
  getItem: (key) => (isSecret(key) ? SecureStore.getItemAsync(key) : AsyncStorage.getItem(key)),
  setItem: (key, value) =>
    isSecret(key) ? SecureStore.setItemAsync(key, value) : AsyncStorage.setItem(key, value),
  async removeItems(keys) {
    await Promise.all([
      AsyncStorage.multiRemove(keys.filter((key) => !isSecret(key))),
      ...keys.filter(isSecret).map((key) => SecureStore.deleteItemAsync(key)),
    ]);
  },
};
