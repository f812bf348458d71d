import { useSyncExternalStore } from 'react';
import type { Thread } from '@/app/api/chat';
import { appStore } from '@/app/core/store';
import { getMessageKey, setText } from '@/app/state';
import type { ConversationIds } from './conversation';
import { hasSameContent, isMediaMessage, isServerCopy, type OutgoingMessage } from './outgoingMessage';

// `pendingMessages` are being sent. `matchedMessageKeys` are the keys of server messages that already belong
// to a sent message. If the user sends the same text twice, each sent message needs its own server message.
const pendingMessages = new Set<OutgoingMessage>();
const matchedMessageKeys = new Set<string>();

// Messages that could not be sent. If only the response was lost, the server has received them. Kept outside
// the screen, so that they are still there when the conversation is opened again.
let unsentMessages: OutgoingMessage[] = [];
const listeners = new Set<() => void>();

// The unsent text that the user has moved back to the input, until the next text is sent.
let editedMessage: OutgoingMessage | undefined;

function setUnsentMessages(messages: OutgoingMessage[]) {
  unsentMessages = messages;
  for (const listener of [...listeners]) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Returns the unsent messages of a conversation, oldest first. */
export const useUnsentMessages = (ids?: ConversationIds) =>
  useSyncExternalStore(subscribe, () => unsentMessages).filter(
    ({ conversation }) => conversation.ownId === ids?.ownId && conversation.peerId === ids.peerId,
  );

export const addPendingMessage = (outgoing: OutgoingMessage) => pendingMessages.add(outgoing);

export function addUnsentMessage(outgoing: OutgoingMessage) {
  pendingMessages.delete(outgoing);
  // A message that fails again returns to its place.
  setUnsentMessages([...unsentMessages, outgoing].sort((first, second) => first.id - second.id));
}

export const removeUnsentMessage = (outgoing: OutgoingMessage) =>
  setUnsentMessages(unsentMessages.filter((message) => message !== outgoing));

/** Removes a text from the unsent messages, because the user edits it in the input. */
export function removeEditedMessage(outgoing: OutgoingMessage) {
  removeUnsentMessage(outgoing);
  editedMessage = outgoing;
}

export function markMessageConfirmed(outgoing: OutgoingMessage, message: Thread) {
  pendingMessages.delete(outgoing);
  matchedMessageKeys.add(getMessageKey(message));
}

/** Whether a server message is already matched to a message that this device sent. */
export const isMatchedServerMessage = (message: Thread) => matchedMessageKeys.has(getMessageKey(message));

const isSameMessage = (message: OutgoingMessage, { conversation, record }: OutgoingMessage) =>
  message.conversation.peerId === conversation.peerId &&
  hasSameContent(message, { ...record, sender_id: conversation.ownId });

/**
 * Returns the unsent text that the user has moved back to the input, if `outgoing` sends the text unchanged.
 * The server may have received the text already.
 */
export function takeUnchangedMessage(outgoing: OutgoingMessage) {
  if (!editedMessage || isMediaMessage(outgoing)) return undefined;
  const message = editedMessage;
  editedMessage = undefined;
  // The user may ask the same question about several listings.
  const isSameListing = message.record.listing_id === outgoing.record.listing_id;
  return isSameListing && isSameMessage(message, outgoing) ? message : undefined;
}

/**
 * Returns the server's copy of a message whose response was lost, or undefined if the server hasn't received
 * the message.
 */
export function findServerCopy(outgoing: OutgoingMessage, messages: Thread[]) {
  const identicalPending = [...pendingMessages].filter(
    (message) => message !== outgoing && isSameMessage(message, outgoing),
  );
  const candidates = messages.filter(
    (message) => isServerCopy(outgoing, message) && !isMatchedServerMessage(message),
  );
  return candidates[identicalPending.length];
}

/**
 * Looks for the open conversation's unsent messages among the given messages from the server. Removes those
 * that the server has received, so that the user doesn't send them again. This includes a text that the user
 * has moved back to the input and not changed.
 */
export function removeUnsentMessagesFoundIn(messages: Thread[]) {
  const { user, text } = appStore.getState().chat;
  const unchanged = editedMessage?.record.content.trim() === text.trim() ? [editedMessage] : [];
  const candidates = [...unchanged, ...unsentMessages];
  for (const outgoing of candidates.filter(({ conversation }) => conversation.peerId === user?.user_id)) {
    const message = findServerCopy(outgoing, messages);
    if (!message) continue;
    markMessageConfirmed(outgoing, message);
    removeUnsentMessage(outgoing);
    if (outgoing === editedMessage) appStore.dispatch(setText(''));
  }
}
