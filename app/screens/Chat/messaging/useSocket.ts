import { useEffect, useRef, useState } from 'react';
import { appStore } from '@/app/core/store';
import { appendNewMessage } from '@/app/state';
import { announceMessageToScreenReader } from '../bubble/messageAuthor';
import { useWritableConversation } from './conversation';
import { connect, disconnect } from './socket';
import { removeFailedMessagesFoundIn } from './unsentMessages';
import { resendUnconfirmedMessages } from './uploadAndSendMessage';
import { useIsVisibleAndOnline } from './useIsVisibleAndOnline';

const MAX_RECONNECT_DELAY = 30_000;
// Milliseconds after which a new connection counts as stable. If
// the server rejects the session, the connection closes sooner.
const STABLE_AFTER = 5000;

/**
 * Keeps the chat socket connected while the conversation is visible. Calls `onReconnect` when a lost
 * connection is restored, because messages may have arrived in the meantime.
 */
export function useSocket(onReconnect: () => void) {
  const conversation = useWritableConversation();
  const isVisibleAndOnline = useIsVisibleAndOnline();
  const [attempt, setAttempt] = useState(0);
  const failures = useRef(0);
  const latestOnReconnect = useRef(onReconnect);
  latestOnReconnect.current = onReconnect;

  useEffect(() => {
    if (!conversation || !isVisibleAndOnline) return;
    let timer: ReturnType<typeof setTimeout>;
    let isActive = true;
    connect(conversation, {
      onConnect() {
        timer = setTimeout(() => {
          failures.current = 0;
        }, STABLE_AFTER);
        if (attempt) latestOnReconnect.current();
      },
      onMessage(message) {
        removeFailedMessagesFoundIn([message]);
        appStore.dispatch(appendNewMessage(message));
        announceMessageToScreenReader(message);
      },
      onDisconnect(unconfirmed, isRejected) {
        clearTimeout(timer);
        resendUnconfirmedMessages(unconfirmed);
        // Don't reconnect if the server has rejected a message. `resendUnconfirmedMessages` sends the
        // rejected message over HTTP instead. Later messages are also sent over HTTP, because the socket is
        // closed.
        if (!isActive || isRejected) return;
        failures.current += 1;
        const delay = Math.min(MAX_RECONNECT_DELAY, 500 * 2 ** failures.current);
        timer = setTimeout(() => setAttempt((count) => count + 1), delay);
      },
    });
    return () => {
      isActive = false;
      clearTimeout(timer);
      disconnect();
    };
  }, [conversation, isVisibleAndOnline, attempt]);
}
