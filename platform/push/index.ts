import { getApps } from '@react-native-firebase/app';
import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import { storage } from '@/platform/storage';
import type { Push, PushMessage } from './types';

export type { PushMessage } from './types';

// Android hands the message that opened the app last to each restart within it as well.
const OPENED = 'opened_start_message';

// A build without Firebase's own configuration file has no service to talk to.
const isConfigured = () => getApps().length > 0;

function toPushMessage({ data, notification }: RemoteMessage): PushMessage {
  const texts = Object.entries(data ?? {}).filter(
    (entry): entry is [string, string] => typeof entry[1] === 'string',
  );
  return {
    data: Object.fromEntries(texts),
    notification: notification && { title: notification.title, body: notification.body },
  };
}

export const push: Push = {
  hasPermission: async () =>
    isConfigured() && (await hasPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED,
  getToken: async () => (isConfigured() ? getToken(getMessaging()) : null),
  onMessage: (listener) =>
    isConfigured()
      ? onMessage(getMessaging(), (message) => listener(toPushMessage(message)))
      : () => undefined,
  onOpened: (listener) =>
    isConfigured()
      ? onNotificationOpenedApp(getMessaging(), (message) => {
          // Firebase keeps it as the message of the next start, too.
          push.getInitialMessage();
          listener(toPushMessage(message));
        })
      : () => undefined,
  async getInitialMessage() {
    const message = isConfigured() ? await getInitialNotification(getMessaging()) : null;
    const id = message?.messageId;
    if (!id || id === (await storage.getItem(OPENED))) return null;
    await storage.setItem(OPENED, id);
    return toPushMessage(message);
  },
};
