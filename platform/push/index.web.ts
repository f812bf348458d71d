import { uuid } from '@/platform/crypto';
import {
  isPlatformSimulated,
  onSimulatedPlatformEvent,
  recordPlatformCall,
} from '@/platform/simulated/index.web';
import type { Push } from './types';

export type { PushMessage } from './types';

const token = uuid();

/** Push messages simulated by the local server. Real ones need a service worker and a push service. */
export const push: Push = {
  hasPermission: async () => isPlatformSimulated,
  getToken: async () => (isPlatformSimulated ? token : null),
  onMessage: (listener) =>
    onSimulatedPlatformEvent('push', ({ message, opened }) => {
      if (!opened) listener(message);
    }),
  onOpened: (listener) =>
    onSimulatedPlatformEvent('push', ({ message, opened }) => {
      if (opened) listener(message);
    }),
  async getInitialMessage() {
    recordPlatformCall('push', 'getInitialMessage');
    return null;
  },
};
