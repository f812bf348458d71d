import { uuid } from '@/platform/crypto';
import { isPlayed, onSimulatedPlatformEvent, record } from '@/platform/outside/index.web';
import type { Push } from './types';

export type { PushMessage } from './types';

const token = uuid();

/** Pushes in a browser need a service worker and keys of the push service; the local server plays them. */
export const push: Push = {
  hasPermission: async () => isPlayed,
  getToken: async () => (isPlayed ? token : null),
  onMessage: (listener) =>
    onSimulatedPlatformEvent('push', ({ message, opened }) => {
      if (!opened) listener(message);
    }),
  onOpened: (listener) =>
    onSimulatedPlatformEvent('push', ({ message, opened }) => {
      if (opened) listener(message);
    }),
  async getInitialMessage() {
    record('push', 'getInitialMessage');
    return null;
  },
};
