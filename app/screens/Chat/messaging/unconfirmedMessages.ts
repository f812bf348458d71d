import type { Thread } from '@/app/api/chat';
import { appStore } from '@/app/core/store';
import { getMessageKey } from '@/app/state';
import { removeReturnedText, returnTextToInput } from './inputText';
import { hasSameContent, isMediaMessage, isServerCopy, type OutgoingMessage } from './outgoingMessage';
import { addUnsentMediaMessage, removeUnsentMediaMessage } from './unsentMedia';

// `pendingMessages` are being sent. `matchedMessageKeys` are the keys of server messages that already belong
// to a sent message. If the user sends the same text twice, each sent message needs its own server message.
const pendingMessages = new Set<OutgoingMessage>();
const matchedMessageKeys = new Set<string>();

// Messages whose request failed or whose response was lost. The server may have received them.
let unconfirmedMessages: OutgoingMessage[] = [];

const isSameConversation = (message: OutgoingMessage, other: OutgoingMessage) =>
  message.conversation.ownId === other.conversation.ownId &&
  message.conversation.peerId === other.conversation.peerId;
const isSameMessage = (message: OutgoingMessage, other: OutgoingMessage) =>
  isSameConversation(message, other) &&
  hasSameContent(message, { ...other.record, sender_id: other.conversation.ownId });

export const addPendingMessage = (outgoing: OutgoingMessage) => pendingMessages.add(outgoing);

export function markMessageConfirmed(outgoing: OutgoingMessage, message: Thread) {
  pendingMessages.delete(outgoing);
  matchedMessageKeys.add(getMessageKey(message));
}

/** Whether a server message is already matched to a message that this device sent. */
export const isMatchedServerMessage = (message: Thread) => matchedMessageKeys.has(getMessageKey(message));

/**
 * Returns the server's copy of a message whose response was lost, or undefined if the server hasn't received
 * the message.
 */
export function findServerCopy(outgoing: OutgoingMessage, messages: Thread[]) {
  const identicalPending = [...pendingMessages].filter(
    (message) => message !== outgoing && isSameMessage(message, outgoing),
  );
  const candidates = messages.filter(
    (message) => isServerCopy(outgoing, message) && !matchedMessageKeys.has(getMessageKey(message)),
  );
  return candidates[identicalPending.length];
}

export function returnUnconfirmedMessageToInput(outgoing: OutgoingMessage) {
  pendingMessages.delete(outgoing);
  unconfirmedMessages.push(outgoing);
  if (isMediaMessage(outgoing)) addUnsentMediaMessage(outgoing);
  else returnTextToInput(outgoing);
}

/**
 * Finds the unconfirmed messages that the user is sending again with `outgoing`. Removes them from the
 * unconfirmed messages, and returns them as `repeated`.
 * - A picture or voice note repeats an unconfirmed message with the same file.
 * - A text may start with unconfirmed texts, because the app has put them back into the input. The text that
 *   the user has added after them is returned as `addedText`.
 *
 * Also forgets unconfirmed texts that the user has deleted from the input.
 */
export function takeUnconfirmedMessagesRepeatedIn(outgoing: OutgoingMessage) {
  if (isMediaMessage(outgoing)) {
    const repeated = unconfirmedMessages.filter((message) => isSameMessage(message, outgoing)).slice(0, 1);
    unconfirmedMessages = unconfirmedMessages.filter((message) => !repeated.includes(message));
    return { repeated, addedText: '' };
  }
  const returned = unconfirmedMessages.filter(
    (message) => !isMediaMessage(message) && isSameConversation(message, outgoing),
  );
  unconfirmedMessages = unconfirmedMessages.filter((message) => !returned.includes(message));
  let addedText = `${outgoing.record.content.trim()} `;
  const repeated = returned.filter(({ record }) => {
    const content = `${record.content.trim()} `;
    const isRepeated = addedText.startsWith(content);
    if (isRepeated) addedText = addedText.slice(content.length).trimStart();
    return isRepeated;
  });
  return { repeated, addedText: addedText.trim() };
}

/**
 * Looks for the open conversation's unconfirmed messages among the given messages from the server. Removes
 * those that the server has received, so that the user doesn't send them again.
 */
export function removeUnconfirmedMessagesFoundIn(messages: Thread[]) {
  const { user } = appStore.getState().chat;
  for (const outgoing of unconfirmedMessages.filter(
    ({ conversation }) => conversation.peerId === user?.user_id,
  )) {
    const message = findServerCopy(outgoing, messages);
    if (!message) continue;
    markMessageConfirmed(outgoing, message);
    unconfirmedMessages = unconfirmedMessages.filter((message) => message !== outgoing);
    if (isMediaMessage(outgoing)) removeUnsentMediaMessage(outgoing);
    else removeReturnedText(outgoing);
  }
}
