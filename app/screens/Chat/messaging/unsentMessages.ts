import { useSyncExternalStore } from 'react';
import type { Thread } from '@/app/api/chat';
import { appStore } from '@/app/core/store';
import { appendOwnMessage, getMessageKey, setText } from '@/app/state';
import { type ConversationIds, isOwnConversation } from './conversation';
import { hasSameContent, isMediaMessage, isServerCopy, type OutgoingMessage } from './outgoingMessage';

/** A message that the server hasn't confirmed. */
export interface UnsentMessage {
  outgoing: OutgoingMessage;
  /**
   * A message is `waiting` while its file is uploaded or an earlier message is sent. The server may already
   * have received a message that is `sending`, and also one that has `failed`, if only the response was lost.
   */
  status: 'waiting' | 'sending' | 'failed';
  /** When the user sent the message, in milliseconds since the epoch. */
  sendTime: number;
}

// By id, in the order in which the user sent them. Kept outside the screen, so that the messages are still
// there when the conversation is opened again.
let unsentMessages: ReadonlyMap<number, UnsentMessage> = new Map();
const listeners = new Set<() => void>();

// The keys of server messages that already belong to a sent message. If the user sends the same text twice,
// each sent message needs its own server message.
const matchedMessageKeys = new Set<string>();

// The unsent text that the user has moved back to the input, until the next text is sent.
let editedMessage: OutgoingMessage | undefined;

function setUnsentMessages(messages: Iterable<[number, UnsentMessage]>) {
  unsentMessages = new Map(messages);
  for (const listener of [...listeners]) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Returns the unsent messages of a conversation in the order in which the user sent them. */
export const useUnsentMessages = (ids?: ConversationIds) =>
  [...useSyncExternalStore(subscribe, () => unsentMessages).values()].filter(
    ({ outgoing: { conversation } }) =>
      conversation.ownId === ids?.ownId && conversation.peerId === ids.peerId,
  );

const getMessages = (status: UnsentMessage['status']) =>
  [...unsentMessages.values()].filter((message) => message.status === status).map(({ outgoing }) => outgoing);

/** Sets the status of a message. Adds the message if it isn't listed yet. Otherwise, it keeps its place. */
export function setMessageStatus(outgoing: OutgoingMessage, status: UnsentMessage['status']) {
  const { sendTime = Date.now() } = unsentMessages.get(outgoing.id) ?? {};
  setUnsentMessages([...unsentMessages, [outgoing.id, { outgoing, status, sendTime }]]);
}

export const removeUnsentMessage = ({ id }: OutgoingMessage) =>
  setUnsentMessages([...unsentMessages].filter(([otherId]) => otherId !== id));

/** Removes a text from the unsent messages, because the user edits it in the input. */
export function removeEditedMessage(outgoing: OutgoingMessage) {
  removeUnsentMessage(outgoing);
  editedMessage = outgoing;
}

function markMessageConfirmed(outgoing: OutgoingMessage, message: Thread) {
  removeUnsentMessage(outgoing);
  matchedMessageKeys.add(getMessageKey(message));
}

/** Replaces an unsent message with the server's copy, which is shown in the conversation if that is open. */
export function showConfirmedMessage(outgoing: OutgoingMessage, message: Thread) {
  markMessageConfirmed(outgoing, message);
  const { conversation } = outgoing;
  if (isOwnConversation(conversation))
    appStore.dispatch(appendOwnMessage({ peerId: conversation.peerId, message }));
}

/** Whether this device is sending a message with the same content as the server message. */
export const isBeingSent = (message: Thread) =>
  getMessages('sending').some((outgoing) => hasSameContent(outgoing, message));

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
  const identicalSending = getMessages('sending').filter(
    (message) => message.id !== outgoing.id && isSameMessage(message, outgoing),
  );
  const candidates = messages.filter(
    (message) => isServerCopy(outgoing, message) && !isMatchedServerMessage(message),
  );
  return candidates[identicalSending.length];
}

/**
 * Looks for the open conversation's failed messages among the given messages from the server. Removes those
 * that the server has received, so that the user doesn't send them again. This includes a text that the user
 * has moved back to the input and not changed.
 */
export function removeFailedMessagesFoundIn(messages: Thread[]) {
  const { user, text } = appStore.getState().chat;
  const unchanged = editedMessage?.record.content.trim() === text.trim() ? [editedMessage] : [];
  const candidates = [...unchanged, ...getMessages('failed')];
  for (const outgoing of candidates.filter(({ conversation }) => conversation.peerId === user?.user_id)) {
    const message = findServerCopy(outgoing, messages);
    if (!message) continue;
    markMessageConfirmed(outgoing, message);
    if (outgoing === editedMessage) appStore.dispatch(setText(''));
  }
}
