import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import type { KeyValueStorage } from './types';

// Key of the auth token. The token is stored encrypted, because anyone who has it is signed in as the user.
const TOKEN_KEY = 'token';

async function moveTokenToSecureStore() {
  const oldToken = await AsyncStorage.getItem(TOKEN_KEY);
  if (oldToken === null) return;
  if ((await SecureStore.getItemAsync(TOKEN_KEY)) === null)
    await SecureStore.setItemAsync(TOKEN_KEY, oldToken);
  await AsyncStorage.removeItem(TOKEN_KEY);
}

let migration: Promise<void> | undefined;

/**
 * Moves the auth token to the secure store. Earlier versions of the app stored the token unencrypted. Wait
 * for this function before you read or write the token: otherwise the old token could replace a newer one. If
 * moving fails, the app continues to use the old token, and tries again at the next start.
 */
function waitForMigration() {
  migration ??= moveTokenToSecureStore().catch(() => undefined);
  return migration;
}

export const storage: KeyValueStorage = {
  async getItem(key) {
    if (key !== TOKEN_KEY) return AsyncStorage.getItem(key);
    await waitForMigration();
    return (await SecureStore.getItemAsync(key)) ?? AsyncStorage.getItem(key);
  },
  async setItem(key, value) {
    if (key !== TOKEN_KEY) return AsyncStorage.setItem(key, value);
    await waitForMigration();
    // Delete an old unencrypted token that couldn't be moved to the secure store. Otherwise the app would use
    // the old token again if storing the new token fails.
    await AsyncStorage.removeItem(key).catch(() => undefined);
    await SecureStore.setItemAsync(key, value);
  },
  async removeItems(keys) {
    await Promise.all([
      AsyncStorage.multiRemove(keys),
      keys.includes(TOKEN_KEY) && SecureStore.deleteItemAsync(TOKEN_KEY),
    ]);
  },
};
