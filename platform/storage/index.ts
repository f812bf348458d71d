import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import type { KeyValueStorage } from './types';

// Whoever holds the login token is signed in: it never lies in the open store.
const SECRET = 'token';

async function takeOver() {
  const former = await AsyncStorage.getItem(SECRET);
  if (former === null) return;
  if ((await SecureStore.getItemAsync(SECRET)) === null) await SecureStore.setItemAsync(SECRET, former);
  await AsyncStorage.removeItem(SECRET);
}

let takenOver: Promise<void> | undefined;

/**
 * Earlier versions did keep it there. Reading and writing wait until it has moved, or the former login
 * could end up over a newer one. Where it can't move it still counts, and the next start tries again.
 */
function whenTakenOver() {
  takenOver ??= takeOver().catch(() => undefined);
  return takenOver;
}

export const storage: KeyValueStorage = {
  async getItem(key) {
    if (key !== SECRET) return AsyncStorage.getItem(key);
    await whenTakenOver();
    return (await SecureStore.getItemAsync(key)) ?? AsyncStorage.getItem(key);
  },
  async setItem(key, value) {
    if (key !== SECRET) return AsyncStorage.setItem(key, value);
    await whenTakenOver();
    // One that could not move would be back at the next start.
    await AsyncStorage.removeItem(key).catch(() => undefined);
    await SecureStore.setItemAsync(key, value);
  },
  async removeItems(keys) {
    await Promise.all([
      AsyncStorage.multiRemove(keys),
      keys.includes(SECRET) && SecureStore.deleteItemAsync(SECRET),
    ]);
  },
};
