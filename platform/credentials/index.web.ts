import { onSimulatedPlatformEvent } from '@/platform/simulated/index.web';
import type { Credentials } from './types';

// Passwords are kept only until the page closes, because any script can read a browser's storage.
const passwords = new Map<string, string>();

let biometrics = { available: false, confirms: false };
onSimulatedPlatformEvent('biometrics', (event) => {
  biometrics = event;
});

export const credentials: Credentials = {
  save: async (account, password) => {
    passwords.set(account, password);
  },
  read: async (account) => passwords.get(account) ?? null,
  remove: async (account) => {
    passwords.delete(account);
  },
  hasBiometrics: async () => biometrics.available,
  confirmIdentity: async () => biometrics.available && biometrics.confirms,
};
