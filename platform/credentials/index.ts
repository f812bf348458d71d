import * as LocalAuthentication from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import type { Credentials } from './types';

// The store takes letters, digits, ".", "-" and "_" in its keys.
const keyOf = (account: string) =>
  `credentials.${account.replace(/[^A-Za-z0-9]/g, (sign) => `_${sign.charCodeAt(0)}_`)}`;

export const credentials: Credentials = {
  save: (account, password) => SecureStore.setItemAsync(keyOf(account), password),
  read: (account) => SecureStore.getItemAsync(keyOf(account)),
  remove: (account) => SecureStore.deleteItemAsync(keyOf(account)),
  hasBiometrics: async () =>
    (await LocalAuthentication.hasHardwareAsync()) && (await LocalAuthentication.isEnrolledAsync()),
  async confirmIdentity(message, cancel) {
    const { success } = await LocalAuthentication.authenticateAsync({
      promptMessage: message,
      cancelLabel: cancel,
      disableDeviceFallback: true,
    });
    return success;
  },
};
