import { onSimulatedPlatformEvent, recordPlatformCall } from '@/platform/simulated/index.web';
import type { Messenger } from './types';

let unread = 0;
onSimulatedPlatformEvent('messenger', (event) => {
  unread = event.unread;
});

const recorded =
  (call: string) =>
  async (...args: unknown[]) =>
    recordPlatformCall('messenger', call, ...args);

export const messenger: Messenger = {
  start: () => recordPlatformCall('messenger', 'start'),
  // Don't record the hash. It is secret, because it proves the user's identity.
  setUserHash: async () => recordPlatformCall('messenger', 'setUserHash'),
  login: recorded('login'),
  updateUser: recorded('updateUser'),
  logout: recorded('logout'),
  open: recorded('open'),
  getUnreadCount: async () => unread,
  onUnreadCount(listener) {
    listener(unread);
    return onSimulatedPlatformEvent('messenger', (event) => listener(event.unread));
  },
  sendPushToken: recorded('sendPushToken'),
  handlePendingPush: recorded('handlePendingPush'),
};
