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

// Storage key for the id of the last opened message. Android delivers this message again after a restart, and
// the app must then ignore it.
const LAST_OPENED_KEY = 'opened_start_message';

// Without `google-services.json`, the build has no Firebase app and can't receive messages.
const isConfigured = () => getApps().length > 0;

function toPushMessage({ data, notification }: RemoteMessage): PushMessage {
  const textEntries = Object.entries(data ?? {}).filter(
    (entry): entry is [string, string] => typeof entry[1] === 'string',
  );
  return {
    data: Object.fromEntries(textEntries),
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
          // Mark the message as opened. Otherwise Firebase delivers it again at the next start.
          push.getInitialMessage();
          listener(toPushMessage(message));
        })
      : () => undefined,
  async getInitialMessage() {
    const message = isConfigured() ? await getInitialNotification(getMessaging()) : null;
    const id = message?.messageId;
    if (!id || id === (await storage.getItem(LAST_OPENED_KEY))) return null;
    await storage.setItem(LAST_OPENED_KEY, id);
    return toPushMessage(message);
  },
};
