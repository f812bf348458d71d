import Intercom, { IntercomEvents } from '@intercom/intercom-react-native';
import { DeviceEventEmitter } from 'react-native';
import type { Messenger } from './types';

let initialization: Promise<boolean> | undefined;

// Runs the call only if the messenger has started. Without API keys, it never starts, and calls do nothing.
async function whenStarted<Result>(call: () => Promise<Result>) {
  if (await initialization) await call();
}

export const messenger: Messenger = {
  start({ apiKey, appId }) {
    if (apiKey && appId) initialization ??= Intercom.initialize(apiKey, appId).catch(() => false);
  },
  setUserHash: (hash) => whenStarted(() => Intercom.setUserHash(hash)),
  login: (user) => whenStarted(() => Intercom.loginUserWithUserAttributes(user)),
  updateUser: (user) => whenStarted(() => Intercom.updateUser(user)),
  logout: () => whenStarted(() => Intercom.logout()),
  open: () =>
    whenStarted(async () => {
      // The messenger stays closed while it knows no user, and reports no error. So add an anonymous user.
      if (!(await Intercom.isUserLoggedIn())) await Intercom.loginUnidentifiedUser().catch(() => false);
      await Intercom.present();
    }),
  getUnreadCount: async () => ((await initialization) ? Intercom.getUnreadConversationCount() : 0),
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
  // Does nothing on Android: the Intercom SDK shows and opens its own push messages.
  handlePendingPush: async () => {},
};
