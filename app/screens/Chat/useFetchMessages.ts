import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ApiResult } from '@/app/api/graphql';
import type { RequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { appStore, useAppSelector } from '@/app/core/store';
import {
  convertSection,
  getMessageKey,
  loadMoreSections,
  mergeMessages,
  setOffset,
  setSections,
} from '@/app/state';
import { push } from '@/platform/push';
import { hideInfoToast } from '@/ui-kit';
import { getLoadedMessages, getMsgIdsFromPIdAndUserId, tryToFetchThreads } from './messaging/threads';
import { removeFailedMessagesFoundIn } from './messaging/unsentMessages';
import { useIsVisibleAndOnline } from './messaging/useIsVisibleAndOnline';

type Page = ApiResult<typeof tryToFetchThreads>;

/**
 * Adds the page with the newest messages to the open conversation. This can also be the first page of a
 * conversation that was just opened.
 */
function addNewestPage(page: Page | null) {
  const { dispatch, getState } = appStore;
  const { sections, offset } = getState().chat;
  const list = asList(page?.list);
  removeFailedMessagesFoundIn(list);
  // Hide the toast about a new message, because the toast would cover the message.
  hideInfoToast();
  const loadedKeys = new Set(getLoadedMessages().map(getMessageKey));
  const oldest = list.at(-1);
  const isFirst = offset === undefined;
  if (isFirst || !oldest || loadedKeys.has(getMessageKey(oldest))) {
    dispatch(setSections(mergeMessages(sections, list)));
    if (isFirst) dispatch(setOffset(page?.offset ?? null));
    return;
  }
  // The oldest message of this page isn't loaded yet, so some messages before it may be missing, too. Remove
  // the earlier messages. They are loaded again, page by page, when the user scrolls up.
  const newest = list[0]?.send_time ?? 0;
  const newerMessages = getLoadedMessages().filter(({ send_time }) => send_time > newest);
  dispatch(setSections(convertSection([...newerMessages, ...list])));
  dispatch(setOffset(page?.offset ?? null));
}

function addOlderPage(page: Page | null) {
  if (!page) return;
  appStore.dispatch(loadMoreSections(convertSection(asList(page.list))));
  appStore.dispatch(setOffset(page.offset));
}

export function useFetchMessages() {
  const openUser = useAppSelector((state) => state.chat.user);
  const sections = useAppSelector((state) => state.chat.sections);
  const user = useAppSelector((state) => state.auth.user);
  const userId = user?.user_id;
  const isVisibleAndOnline = useIsVisibleAndOnline();
  const [activeRequests, setActiveRequests] = useState(0);
  const [isError, setIsError] = useState(false);
  const isLoadingOlder = useRef(false);
  const failedOffset = useRef<string>(undefined);

  const fetchPage = useCallback(
    async (addPage: (page: Page | null) => void, offset?: string) => {
      if (!userId || !openUser) return;
      setActiveRequests((count) => count + 1);
      try {
        const { msgId } = appStore.getState().chat;
        const page = await tryToFetchThreads({ msgId, pId: openUser.user_id, userId, offset });
        // Ignore the page if another conversation was opened during the request.
        const { chat } = appStore.getState();
        if (chat.user === openUser && (!offset || chat.offset === offset)) addPage(page);
        setIsError(false);
      } catch {
        failedOffset.current = offset;
        setIsError(true);
      }
      setActiveRequests((count) => count - 1);
    },
    [userId, openUser],
  );

  const fetchNewest = useCallback(() => fetchPage(addNewestPage), [fetchPage]);
  useEffect(() => {
    if (isVisibleAndOnline) fetchNewest();
  }, [isVisibleAndOnline, fetchNewest]);

  // Fetch new messages when a push notification arrives, because the socket may have missed them. This also
  // marks the messages as read and hides the toast.
  useEffect(() => {
    if (!isVisibleAndOnline || !userId || !openUser) return;
    const msgIds = getMsgIdsFromPIdAndUserId(Number(openUser.user_id), userId);
    return push.onMessage(({ data }) => {
      if (msgIds.includes(data?.msg_id ?? '')) fetchNewest();
    });
  }, [isVisibleAndOnline, userId, openUser, fetchNewest]);

  const fetchNextPage = useCallback(async () => {
    const { offset } = appStore.getState().chat;
    if (!offset || isLoadingOlder.current) return;
    isLoadingOlder.current = true;
    await fetchPage(addOlderPage, offset);
    isLoadingOlder.current = false;
  }, [fetchPage]);

  const loading = activeRequests > 0;
  const retryAfterSignIn = useEffectEvent(() => {
    if (!isError || loading || !isVisibleAndOnline) return;
    if (failedOffset.current) fetchNextPage();
    else fetchNewest();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the user signs in again if the session has expired
  useEffect(() => retryAfterSignIn(), [user]);

  const request: RequestState = {
    isFetching: loading,
    isError,
    isPaused: false,
    notLoaded: 'messages_not_loaded',
    retry: fetchNewest,
  };
  return { sections, loading, request, fetchNextPage, fetchNewest };
}
