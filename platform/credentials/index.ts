import * as LocalAuthentication from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import type { Credentials } from './types';

// Encodes special characters: keys of the secure store may contain only letters, digits, ".", "-", and "_".
const toStoreKey = (account: string) =>
  `credentials.${account.replace(/[^A-Za-z0-9]/g, (character) => `_${character.charCodeAt(0)}_`)}`;

export const credentials: Credentials = {
  save: (account, password) => SecureStore.setItemAsync(toStoreKey(account), password),
  read: (account) => SecureStore.getItemAsync(toStoreKey(account)),
  remove: (account) => SecureStore.deleteItemAsync(toStoreKey(account)),
  hasBiometrics: async () =>
    (await LocalAuthentication.hasHardwareAsync()) && (await LocalAuthentication.isEnrolledAsync()),
  async confirmIdentity(message, cancelLabel) {
    const { success } = await LocalAuthentication.authenticateAsync({
      promptMessage: message,
      cancelLabel,
      disableDeviceFallback: true,
    });
    return success;
  },
};
