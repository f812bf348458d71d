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
  // Only a conversation of the signed-in user's own is opened.
  if (!userId || !msgId?.split('-').includes(String(userId))) return;

  const before = appStore.getState().chat;
  const partner = await findPartner(getPIdFromMsgId(msgId, userId));
  const { auth, chat } = appStore.getState();
  // What is being written to somebody else by then would go to this one.
  const isWriting = chat.user !== before.user || chat.text !== before.text;
  if (auth.user?.user_id !== userId || isWriting) return;

  // Opened anew, the conversation would lose what was typed there.
  openFromOutside(() => isBeingRead(msgId) || appStore.dispatch(openChat({ user: partner, msgId })));
}

// The screen of the open conversation shows its messages by itself.
function isBeingRead(msgId = '') {
  const { auth, chat } = appStore.getState();
  const partner = getPIdFromMsgId(msgId, auth.user?.user_id ?? 0);
  return currentScreen() === 'ChatScreen' && chat.user?.user_id === partner;
}

const openConversation = (message?: PushMessage | null) => {
  // A failed look-up of the partner has already been shown.
  navigateToChatScreenIfMsgIdIncluded(message).catch(noop);
};

// Once in a start.
let permissionAsked: Promise<boolean> | undefined;

async function mayNotify() {
  if (await push.hasPermission()) return true;
  permissionAsked ??= requestPermissionOnce(NOTIFICATIONS, true).catch(() => false);
  return permissionAsked;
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

  // Every new record of the user is a new try: the permission may have been given since.
  useEffect(() => {
    if (!user) return;
    let stopped = false;

    const setUp = async () => {
      if (!(await mayNotify()) || stopped) return;
      replaceHandlers([
        push.onOpened(openConversation),
        push.onMessage((message) => {
          if (message.data?.intercom_push_type) return;
          refetch.current();
          if (isBeingRead(message.data?.msg_id)) return;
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
      // Only now: its fetch may take long, and the user has pressed the message already.
      const token = await getMessagingToken();
      if (!token || stopped) return;
      appConfig.tokens.FCMToken = token;
      messenger.sendPushToken(token).catch(noop);
    };
    setUp();
    // The permission may have been given in the settings, and a pressed message has led back.
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active' && !handlers.length) setUp();
    });

    return () => {
      stopped = true;
      returns.remove();
    };
  }, [user]);

  useEffect(() => {
    if (isSignedIn) return () => replaceHandlers([]);
  }, [isSignedIn]);

  return null;
}
