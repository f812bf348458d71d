import { useCallback, useEffect, useRef, useState } from 'react';
import type { Found } from '@/app/api/graphql';
import type { ListRequest } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { appStore, useAppSelector } from '@/app/core/store';
import {
  addMessages,
  convertSection,
  keyOfMessage,
  loadMoreSections,
  setOffset,
  setSections,
} from '@/app/state';
import { push } from '@/platform/push';
import { hideInfoToast } from '@/ui-kit';
import { settle } from './line/settle';
import { getMsgIdsFromPIdAndUserId, tryToFetchThreads } from './line/threads';
import { useIsAwake } from './line/useIsAwake';

type Page = Found<typeof tryToFetchThreads>;

const messagesHeld = () => appStore.getState().chat.sections.flatMap(({ data }) => data);

/** Adds what has come since, to the first page or to none. */
function takeNewest(page: Page | null) {
  const { dispatch, getState } = appStore;
  const { sections, offset } = getState().chat;
  const list = asList(page?.list);
  settle(list);
  // The notice of a new message would lie over it.
  hideInfoToast();
  const keys = new Set(list.map(keyOfMessage));
  const isFirst = offset === undefined;
  if (isFirst || !list.length || messagesHeld().some((message) => keys.has(keyOfMessage(message)))) {
    dispatch(setSections(addMessages(sections, list)));
    if (isFirst) dispatch(setOffset(page?.offset ?? null));
    return;
  }
  // More has come than a page holds: what lies between is not there, and older pages follow anew.
  const newest = list[0]?.send_time ?? 0;
  const later = messagesHeld().filter(({ send_time }) => send_time > newest);
  dispatch(setSections(convertSection([...later, ...list])));
  dispatch(setOffset(page?.offset ?? null));
}

function takeOlder(page: Page | null) {
  if (!page) return;
  appStore.dispatch(loadMoreSections(convertSection(asList(page.list))));
  appStore.dispatch(setOffset(page.offset));
}

export function useFetchMessages() {
  const opened = useAppSelector((state) => state.chat.user);
  const sections = useAppSelector((state) => state.chat.sections);
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const isAwake = useIsAwake();
  const [loadingFor, setLoadingFor] = useState<unknown[]>([]);
  const [failedFor, setFailedFor] = useState<unknown>();
  const olderOf = useRef<unknown>(undefined);

  const fetchPage = useCallback(
    async (take: (page: Page | null) => void, offset?: string) => {
      if (!userId || !opened) return;
      setLoadingFor((all) => [...all, opened]);
      try {
        const { msgId } = appStore.getState().chat;
        const page = await tryToFetchThreads({ msgId, pId: opened.user_id, userId, offset });
        // The page counts while the conversation that it was fetched for is open.
        const { chat } = appStore.getState();
        if (chat.user === opened && (!offset || chat.offset === offset)) take(page);
        setFailedFor(undefined);
      } catch {
        setFailedFor(opened);
      }
      setLoadingFor((all) => all.filter((_, index) => index !== all.indexOf(opened)));
    },
    [userId, opened],
  );

  const fetchNewest = useCallback(() => fetchPage(takeNewest), [fetchPage]);
  useEffect(() => {
    if (isAwake) fetchNewest();
  }, [isAwake, fetchNewest]);

  // What the socket has missed comes as a push. Fetched, it counts as read, and its notice goes.
  useEffect(() => {
    if (!isAwake || !userId || !opened) return;
    const msgIds = getMsgIdsFromPIdAndUserId(Number(opened.user_id), userId);
    return push.onMessage(({ data }) => {
      if (msgIds.includes(data?.msg_id ?? '')) fetchNewest();
    });
  }, [isAwake, userId, opened, fetchNewest]);

  const fetchNextPage = useCallback(async () => {
    const { offset } = appStore.getState().chat;
    if (!offset || olderOf.current === opened) return;
    olderOf.current = opened;
    await fetchPage(takeOlder, offset);
    olderOf.current = undefined;
  }, [fetchPage, opened]);

  const loading = loadingFor.includes(opened);
  /** Why the messages are not there. */
  const request: ListRequest = {
    isFetching: loading,
    isError: failedFor === opened,
    isPaused: false,
    notLoaded: 'messages_not_loaded',
    retry: fetchNewest,
  };
  return { sections, loading, request, fetchNextPage, fetchNewest };
}
