import Intercom, { IntercomEvents } from '@intercom/intercom-react-native';
import { DeviceEventEmitter } from 'react-native';
import type { Messenger } from './types';

export type { MessengerUser } from './types';

let started: Promise<boolean> | undefined;

// Without its keys the messenger is off: nothing is sent and nothing fails.
async function whenStarted<Result>(call: () => Promise<Result>) {
  if (await started) await call();
}

export const messenger: Messenger = {
  start({ apiKey, appId }) {
    if (apiKey && appId) started ??= Intercom.initialize(apiKey, appId).catch(() => false);
  },
  setUserHash: (hash) => whenStarted(() => Intercom.setUserHash(hash)),
  login: (user) => whenStarted(() => Intercom.loginUserWithUserAttributes(user)),
  updateUser: (user) => whenStarted(() => Intercom.updateUser(user)),
  logout: () => whenStarted(() => Intercom.logout()),
  open: () => whenStarted(() => Intercom.present()),
  getUnreadCount: async () => ((await started) ? Intercom.getUnreadConversationCount() : 0),
  onUnreadCount(listener) {
    let stopped = false;
    let stop = () => {};
    whenStarted(async () => {
      if (stopped) return;
      const subscription = DeviceEventEmitter.addListener(
        IntercomEvents.IntercomUnreadCountDidChange,
        ({ count }: { count: number }) => listener(count),
      );
      const stopEvents = Intercom.bootstrapEventListeners();
      stop = () => {
        subscription.remove();
        stopEvents();
      };
      const count = await Intercom.getUnreadConversationCount();
      if (!stopped) listener(count);
    }).catch(() => undefined);
    return () => {
      stopped = true;
      stop();
    };
  },
  sendPushToken: (token) => whenStarted(() => Intercom.sendTokenToIntercom(token)),
  // The kit shows its own messages and opens them by itself.
  handlePendingPush: async () => {},
};
