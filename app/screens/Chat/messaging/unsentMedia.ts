import { useSyncExternalStore } from 'react';
import type { ConversationIds } from './conversation';
import type { OutgoingMessage } from './outgoingMessage';

// The pictures and voice notes that could not be sent. Kept outside the screen, so that they are still there
// when the conversation is opened again.
let unsent: OutgoingMessage[] = [];
const listeners = new Set<() => void>();

function setUnsent(nextUnsent: OutgoingMessage[]) {
  unsent = nextUnsent;
  for (const listener of [...listeners]) listener();
}

export const addUnsentMediaMessage = (outgoing: OutgoingMessage) => setUnsent([...unsent, outgoing]);
export const removeUnsentMediaMessage = (outgoing: OutgoingMessage) =>
  setUnsent(unsent.filter((message) => message !== outgoing));

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Returns the unsent pictures and voice notes of a conversation, oldest first. */
export function useUnsentMedia(conversation: ConversationIds | undefined) {
  const allUnsent = useSyncExternalStore(subscribe, () => unsent);
  return allUnsent.filter(
    (message) =>
      message.conversation.ownId === conversation?.ownId &&
      message.conversation.peerId === conversation.peerId,
  );
}
