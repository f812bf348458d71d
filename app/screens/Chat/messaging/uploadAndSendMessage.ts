import { refetchChats, sendMessageViaAPI } from '@/app/api/chat';
import { asList, noop } from '@/app/core/helpers';
import { isOutcomeUnknown, MutationFailedError, showErrorToast } from '@/app/core/request';
import { createSameSessionCheck, resolveOnSessionChange } from '@/app/core/session';
import { appStore } from '@/app/core/store';
import { hideErrorToast } from '@/ui-kit';
import type { ConversationIds } from './conversation';
import type { OutgoingMessage } from './outgoingMessage';
import { sendMessageViaSocket } from './socket';
import { getLoadedMessages, tryToFetchThreads } from './threads';
import {
  findServerCopy,
  removeFailedMessagesFoundIn,
  removeUnsentMessage,
  setMessageStatus,
  showConfirmedMessage,
  takeUnchangedMessage,
} from './unsentMessages';

function markMessageFailed(outgoing: OutgoingMessage) {
  setMessageStatus(outgoing, 'failed');
  // The conversation may already show the message, if only the response was lost.
  removeFailedMessagesFoundIn(getLoadedMessages());
}

const fetchLatestMessages = async ({ ownId, peerId }: ConversationIds) =>
  asList((await tryToFetchThreads({ userId: ownId, pId: peerId }))?.list);

const isSignedIn = ({ ownId }: ConversationIds) => appStore.getState().auth.user?.user_id === ownId;

async function sendOverHttp(outgoing: OutgoingMessage) {
  // The server takes the signed-in user as the sender.
  if (!isSignedIn(outgoing.conversation)) return markMessageFailed(outgoing);
  const request = sendMessageViaAPI(outgoing.record).catch(async (error) => {
    // Only rejections need an error message here: the request itself shows all other errors.
    if (error instanceof MutationFailedError) showErrorToast(error.message);
    if (!isOutcomeUnknown(error)) return;
    const message = findServerCopy(outgoing, await fetchLatestMessages(outgoing.conversation));
    if (message) hideErrorToast();
    return message;
  });
  // After a sign-out, stop waiting for the response. The server may still receive the message.
  const message = await resolveOnSessionChange(request).catch(noop);
  if (message) showConfirmedMessage(outgoing, message);
  else markMessageFailed(outgoing);
  setTimeout(refetchChats, 200);
}

async function send(outgoing: OutgoingMessage) {
  setMessageStatus(outgoing, 'sending');
  if (!sendMessageViaSocket(outgoing)) await sendOverHttp(outgoing);
}

const sendQueues = new Map<number, Promise<unknown>>();

/**
 * Sends the messages of a conversation one after another. Otherwise a fast message could arrive before an
 * earlier slow one.
 */
function sendInOrder(conversation: ConversationIds, outgoing: OutgoingMessage[], task: () => Promise<void>) {
  const previous = sendQueues.get(conversation.peerId) ?? Promise.resolve();
  const current = previous.then(async () => {
    if (isSignedIn(conversation)) await task();
    else outgoing.forEach(markMessageFailed);
  });
  sendQueues.set(conversation.peerId, current);
  return current;
}

/**
 * Uploads the message's file, if there is one. Returns the message with the name of the stored file, or
 * undefined if the file can't be sent.
 */
async function upload(outgoing: OutgoingMessage): Promise<OutgoingMessage | undefined> {
  const { file, record } = outgoing;
  setMessageStatus(outgoing, 'waiting');
  if (!file || record[file.messageField]) return outgoing;
  const isSameSession = createSameSessionCheck();
  try {
    const name = await resolveOnSessionChange(file.upload());
    if (name) return { ...outgoing, record: { ...record, [file.messageField]: name } };
    // If the session is the same, a missing name means that the file type isn't supported. The user has already
    // seen an error.
    if (isSameSession()) removeUnsentMessage(outgoing);
    else markMessageFailed(outgoing);
  } catch {
    markMessageFailed(outgoing);
  }
  return undefined;
}

/**
 * Uploads the message's file, if any, and sends the message. The chat shows the message when the server
 * returns it.
 */
export async function uploadAndSendMessage(outgoing: OutgoingMessage) {
  const unchanged = takeUnchangedMessage(outgoing);
  if (unchanged) return resendUnsentMessage(unchanged);
  const uploaded = await upload(outgoing);
  if (uploaded) await sendInOrder(uploaded.conversation, [uploaded], () => send(uploaded));
}

async function resendMissing(
  conversation: ConversationIds,
  unconfirmed: OutgoingMessage[],
  resend: (outgoing: OutgoingMessage) => Promise<void>,
) {
  try {
    const latestMessages = await resolveOnSessionChange(fetchLatestMessages(conversation));
    if (!latestMessages) return unconfirmed.forEach(markMessageFailed);
    for (const outgoing of unconfirmed) {
      const message = findServerCopy(outgoing, latestMessages);
      if (message) showConfirmedMessage(outgoing, message);
      else await resend(outgoing);
    }
  } catch {
    unconfirmed.forEach(markMessageFailed);
  }
}

/**
 * Resends messages that were unconfirmed when the socket closed, except those that the server has already
 * received.
 */
export async function resendUnconfirmedMessages(unconfirmed: OutgoingMessage[]) {
  const conversation = unconfirmed[0]?.conversation;
  if (conversation)
    await sendInOrder(conversation, unconfirmed, () =>
      resendMissing(conversation, unconfirmed, sendOverHttp),
    );
}

/** Sends a message that could not be sent before, unless the server has received it after all. */
export async function resendUnsentMessage(outgoing: OutgoingMessage) {
  const uploaded = await upload(outgoing);
  if (!uploaded) return;
  const { conversation } = uploaded;
  await sendInOrder(conversation, [uploaded], () => resendMissing(conversation, [uploaded], send));
}
