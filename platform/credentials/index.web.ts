import { onSimulatedPlatformEvent } from '@/platform/outside/index.web';
import type { Credentials } from './types';

// A browser has no store that the page's scripts cannot read: passwords are
// forgotten with the page.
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
