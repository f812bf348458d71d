import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { getPublicInfo } from '@/app/api/users';
import { appConfig } from '@/app/core/config';
import { noop } from '@/app/core/helpers';
import { currentScreen, openFromOutside } from '@/app/core/navigation';
import { requestPermissionOnce } from '@/app/core/permissions';
import { getMessagingToken } from '@/app/core/push';
import { appStore } from '@/app/core/store';
import { type ChatUser, getPIdFromMsgId, openChat, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { messenger } from '@/platform/messenger';
import { type PushMessage, push } from '@/platform/push';
import { toast } from '@/ui-kit';

const NOTIFICATIONS = 'android.permission.POST_NOTIFICATIONS';
const SYSTEM_USER_ID = 0;

async function findPartner(user_id: number): Promise<ChatUser | undefined> {
  if (Number.isNaN(user_id)) return undefined;
  if (user_id === SYSTEM_USER_ID) return { user_id, name: strings('tarvik_app'), img: 'tarvik.jpg' };
  return (await getPublicInfo({ user_id })) ?? { user_id };
}

export async function navigateToChatScreenIfMsgIdIncluded(message?: PushMessage | null) {
  const msgId = message?.data?.msg_id;
  const userId = appStore.getState().auth.user?.user_id;
  // Open only conversations of the signed-in user.
  if (!userId || !msgId?.split('-').includes(String(userId))) return;

  const before = appStore.getState().chat;
  const partner = await findPartner(getPIdFromMsgId(msgId, userId));
  const { auth, chat } = appStore.getState();
  // Don't open the chat of the push message if the user has opened another chat or typed a text while the
  // partner was loading. Otherwise the user could send the text to the wrong person.
  const isWriting = chat.user !== before.user || chat.text !== before.text;
  if (auth.user?.user_id !== userId || isWriting) return;

  // Don't reopen a chat that is already on screen: that would clear the entered text.
  openFromOutside(() => isChatOnScreen(msgId) || appStore.dispatch(openChat({ user: partner, msgId })));
}

// Returns whether the chat of this message is on screen. The chat screen then shows new messages itself.
function isChatOnScreen(msgId = '') {
  const { auth, chat } = appStore.getState();
  const partner = getPIdFromMsgId(msgId, auth.user?.user_id ?? 0);
  return currentScreen() === 'ChatScreen' && chat.user?.user_id === partner;
}

const openConversation = (message?: PushMessage | null) => {
  // Ignore errors: if the request for the chat partner fails, an error message is already shown.
  navigateToChatScreenIfMsgIdIncluded(message).catch(noop);
};

// Ask for the permission only once per app start.
let permissionRequest: Promise<boolean> | undefined;

async function requestNotificationPermission() {
  if (await push.hasPermission()) return true;
  permissionRequest ??= requestPermissionOnce(NOTIFICATIONS, true).catch(() => false);
  return permissionRequest;
}

let handlers: (() => void)[] = [];

function replaceHandlers(next: (() => void)[]) {
  for (const stop of handlers) stop();
  handlers = next;
}

export function Notification({ refetchCount }: { refetchCount: () => void }) {
  const { user } = useUser();
  const isSignedIn = Boolean(user);
  const refetch = useRef(refetchCount);
  refetch.current = refetchCount;
  const startMessageHandled = useRef(false);

  // Sets up notifications after sign-in. Tries again whenever `user` is updated, because the user may have
  // allowed notifications in the meantime.
  useEffect(() => {
    if (!user) return;
    let stopped = false;

    const setUp = async () => {
      if (!(await requestNotificationPermission()) || stopped) return;
      replaceHandlers([
        push.onOpened(openConversation),
        push.onMessage((message) => {
          if (message.data?.intercom_push_type) return;
          refetch.current();
          if (isChatOnScreen(message.data?.msg_id)) return;
          toast({
            type: 'info',
            body: `${strings('new_message')} - ${message.notification?.body ?? ''}`,
            onPress: () => openConversation(message),
          });
        }),
      ]);
      if (!startMessageHandled.current) {
        startMessageHandled.current = true;
        push.getInitialMessage().then(openConversation);
      }
      // Get the push token last, because this can take long. If the user has pressed a notification, the
      // conversation must open without delay.
      const token = await getMessagingToken();
      if (!token || stopped) return;
      appConfig.tokens.FCMToken = token;
      messenger.sendPushToken(token).catch(noop);
    };
    setUp();
    // Try again when the app returns to the foreground: the user may have allowed notifications in the
    // settings.
    const appStateSubscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && !handlers.length) setUp();
    });

    return () => {
      stopped = true;
      appStateSubscription.remove();
    };
  }, [user]);

  useEffect(() => {
    if (isSignedIn) return () => replaceHandlers([]);
  }, [isSignedIn]);

  return null;
}
