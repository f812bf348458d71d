import { useEffect, useRef } from 'react';
import { getPublicInfo } from '@/app/api/users';
import { appConfig } from '@/app/core/config';
import { navigate } from '@/app/core/navigation';
import { checkAndRequestMultiplePermissions } from '@/app/core/permissions';
import { getMessagingToken } from '@/app/core/push';
import { appStore } from '@/app/core/store';
import { type ChatUser, resetChat, setChatUser, setMsgId, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { messenger } from '@/platform/messenger';
import { type PushMessage, push } from '@/platform/push';
import { toast } from '@/ui-kit';

const NOTIFICATIONS = 'android.permission.POST_NOTIFICATIONS';
const SYSTEM_USER_ID = 0;

export const checkIfMessageIncludesMsgId = (message?: PushMessage | null) => Boolean(message?.data?.msg_id);

// The part of a conversation id that is not the user's own.
export function getPIdFromMsgId(msgId: string, userId: number) {
  const [first = '', second = ''] = msgId.split('-');
  return Number.parseInt(first === String(userId) ? second : first, 10);
}

export async function navigateToChatScreenIfMsgIdIncluded(message?: PushMessage | null) {
  const msgId = message?.data?.msg_id;
  const userId = appStore.getState().auth.user?.user_id;
  // Only a conversation of the signed-in user's own is opened.
  if (!userId || !msgId?.split('-').includes(String(userId))) return;

  const partner = getPIdFromMsgId(msgId, userId);
  if (Number.isNaN(partner)) return;
  const user =
    partner === SYSTEM_USER_ID
      ? { user_id: SYSTEM_USER_ID, name: strings('tarvik_app'), img: 'tarvik.jpg' }
      : ((await getPublicInfo({ user_id: partner })) as ChatUser | undefined);
  if (appStore.getState().auth.user?.user_id !== userId) return;

  appStore.dispatch(resetChat());
  appStore.dispatch(setChatUser(user ?? undefined));
  appStore.dispatch(setMsgId(msgId));
  navigate('ChatScreen');
}

const openConversation = (message?: PushMessage | null) => {
  // A failed look-up of the partner has already been shown.
  navigateToChatScreenIfMsgIdIncluded(message).catch(() => undefined);
};

// Both last for the whole start: the permission is asked for once, and the
// message that started the app is opened once.
let permissionAsked = false;
let startMessageHandled = false;

async function mayNotify() {
  if (await push.hasPermission()) return true;
  if (permissionAsked) return false;
  permissionAsked = true;
  return checkAndRequestMultiplePermissions([NOTIFICATIONS]).then(
    () => true,
    () => false,
  );
}

export function Notification({ refetchCount }: { refetchCount: () => void }) {
  const { user } = useUser();
  const refetch = useRef(refetchCount);
  refetch.current = refetchCount;
  const userId = user?.user_id;

  useEffect(() => {
    if (!userId) return;
    let stopped = false;
    const unsubscribe: (() => void)[] = [];

    const setUp = async () => {
      if (!(await mayNotify()) || stopped) return;
      const token = await getMessagingToken();
      if (stopped) return;
      if (token) {
        appConfig.tokens.FCMToken = token;
        messenger.sendPushToken(token);
      }
      unsubscribe.push(push.onOpened(openConversation));
      if (!startMessageHandled) {
        startMessageHandled = true;
        push.getInitialMessage().then(openConversation);
      }
      unsubscribe.push(
        push.onMessage((message) => {
          if (message.data?.intercom_push_type) return;
          refetch.current();
          toast({
            type: 'info',
            body: `${strings('new_message')} - ${message.notification?.body ?? ''}`,
            onPress: () => openConversation(message),
          });
        }),
      );
    };
    setUp();

    return () => {
      stopped = true;
      for (const stop of unsubscribe) stop();
    };
  }, [userId]);

  return null;
}
