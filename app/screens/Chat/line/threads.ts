import { fetchThreads } from '@/app/api/chat';
import { appStore } from '@/app/core/store';
import { setMsgId } from '@/app/state';

export const getMsgIdsFromPIdAndUserId = (pId: number | string, userId: number | string) => [
  `${pId}-${userId}`,
  `${userId}-${pId}`,
];

interface Wanted {
  msgId?: string;
  pId?: number;
  userId: number;
  offset?: string | null;
}

/** Which of the two users stands first in a conversation's id only the server knows. */
export async function tryToFetchThreads({ msgId, pId, userId, offset }: Wanted) {
  const { user: opened } = appStore.getState().chat;
  const fetchPage = (msg_id: string) => fetchThreads({ msg_id, offset, time_offset: null });

  const known = msgId ? await fetchPage(msgId) : null;
  if (known?.list) return known;
  if (pId === undefined || Number.isNaN(pId)) return null;
  for (const candidate of getMsgIdsFromPIdAndUserId(pId, userId)) {
    const page = await fetchPage(candidate);
    if (!page?.list) continue;
    const { chat } = appStore.getState();
    if (chat.user === opened && opened?.user_id === pId) appStore.dispatch(setMsgId(candidate));
    return page;
  }
  return null;
}
