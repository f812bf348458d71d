import { onSimulatedPlatformEvent, record } from '@/platform/outside/index.web';
import type { Messenger } from './types';

export type { MessengerUser } from './types';

let unread = 0;
onSimulatedPlatformEvent('messenger', (event) => {
  unread = event.unread;
});

const recorded =
  (call: string) =>
  async (...args: unknown[]) =>
    record('messenger', call, ...args);

export const messenger: Messenger = {
  start: () => record('messenger', 'start'),
  // Proof of the user's identity: it is not kept.
  setUserHash: async () => record('messenger', 'setUserHash'),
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
