import { fetchThreads } from '@/app/api/chat';
import { appStore } from '@/app/core/store';
import { setMsgId } from '@/app/state';

export const getMsgIdsFromPIdAndUserId = (pId: number | string, userId: number | string) => [
  `${pId}-${userId}`,
  `${userId}-${pId}`,
];

/** Returns the loaded messages of the open conversation, newest first. */
export const getLoadedMessages = () => appStore.getState().chat.sections.flatMap(({ data }) => data);

interface ThreadsRequest {
  msgId?: string;
  pId?: number;
  userId: number;
  offset?: string | null;
}

/**
 * Loads a page of messages. Tries both possible conversation ids if the id is unknown, because only the
 * server knows which user comes first in the id.
 */
export async function tryToFetchThreads({ msgId, pId, userId, offset }: ThreadsRequest) {
  const { user: openUser } = appStore.getState().chat;
  const fetchPage = (msg_id: string) => fetchThreads({ msg_id, offset, time_offset: null });

  const knownPage = msgId ? await fetchPage(msgId) : null;
  if (knownPage?.list) return knownPage;
  if (pId === undefined || Number.isNaN(pId)) return null;
  for (const candidate of getMsgIdsFromPIdAndUserId(pId, userId)) {
    const page = await fetchPage(candidate);
    if (!page?.list) continue;
    const { chat } = appStore.getState();
    if (chat.user === openUser && openUser?.user_id === pId) appStore.dispatch(setMsgId(candidate));
    return page;
  }
  return null;
}
