/*
 * Stores a world's chat conversations and works out what each user sees of them. Reading and
 * deleting are kept as one time per user instead of flags on messages, so visibility, unread
 * counts and chat list entries are computed by comparing `send_time` with those times. `write` is
 * the path for a new message: it finds or creates the conversation, appends the message and then
 * notifies the world.
 */
import type { Msg, Thread } from '@/contract/generated/server';
import type { World } from '../world';
import { type Conversation, createConversation } from './conversation';
import { getChatProfile } from './parties';
import { createSampleConversations } from './samples';

export type MessageContent = Pick<
  Thread,
  'content' | 'payload' | 'img' | 'reminder' | 'attachment' | 'buttons'
>;

const createConversations = (world: World) =>
  new Map(createSampleConversations(world).map((conversation) => [conversation.id, conversation]));
export const getConversations = (world: World) => world.getOrCreate(createConversations);

/**
 * The id starts with whoever wrote first, so both orders are tried. A conversation stored as "7-9"
 * is also found for users 9 and 7, which keeps `write` from creating a second one.
 */
export const findConversation = (world: World, userId: number, otherUserId: number) =>
  getConversations(world).get(`${userId}-${otherUserId}`) ??
  getConversations(world).get(`${otherUserId}-${userId}`);

/**
 * `userId` must be one of the parties; for an outsider this returns the first party.
 */
export const getOtherUserId = ({ parties: [firstUserId, secondUserId] }: Conversation, userId: number) =>
  firstUserId === userId ? secondUserId : firstUserId;

export const getVisibleMessages = ({ messages, deleted }: Conversation, userId: number) =>
  messages.filter(({ send_time }) => send_time > (deleted[userId] ?? 0));

const countUnread = (conversation: Conversation, userId: number) =>
  getVisibleMessages(conversation, userId).filter(
    ({ sender_id, send_time }) => sender_id !== userId && send_time > (conversation.read[userId] ?? 0),
  ).length;

export function markConversationRead(conversation: Conversation, userId: number) {
  // `write` can date a message slightly ahead of the clock to keep times distinct, so the clock
  // alone might leave the last message unread.
  conversation.read[userId] = Math.max(Date.now(), conversation.messages.at(-1)?.send_time ?? 0);
}

/** Returns a user's conversations that have visible messages, latest first. */
export function getUserConversations(world: World, userId: number) {
  // With messages in time order, a conversation that has any visible message also shows its last
  // one, so sorting needs no filtering.
  const getLatestTime = (conversation: Conversation) => conversation.messages.at(-1)?.send_time ?? 0;
  return [...getConversations(world).values()]
    .filter(
      (conversation) =>
        conversation.parties.includes(userId) && getVisibleMessages(conversation, userId).length,
    )
    .sort((first, second) => getLatestTime(second) - getLatestTime(first));
}

export const countUnreadMessages = (world: World, userId: number) =>
  getUserConversations(world, userId).reduce(
    (sum, conversation) => sum + countUnread(conversation, userId),
    0,
  );

export function write(
  world: World,
  senderId: number,
  receiverId: number,
  content: MessageContent,
  listingId?: number,
) {
  let conversation = findConversation(world, senderId, receiverId);
  if (!conversation) {
    conversation = createConversation(senderId, receiverId);
    getConversations(world).set(conversation.id, conversation);
  }
  const { messages, listings } = conversation;
  // Messages are identified by sender and time, so no two may have the same time.
  const send_time = Math.max(Date.now(), (messages.at(-1)?.send_time ?? 0) + 1);
  const message: Thread = { msg_id: conversation.id, sender_id: senderId, send_time, ...content };
  messages.push(message);
  // Moves the listing to the end without repeating it: [3, 5] with listing 3 becomes [5, 3].
  if (listingId) conversation.listings = [...listings.filter((id) => id !== listingId), listingId];
  // Comes after the push, so the conversation passed on already contains the message.
  world.notifyMessage(message, conversation);
  return message;
}

/** Summarizes a conversation for one user's chat list. */
export function summarizeConversation(world: World, conversation: Conversation, userId: number): Msg {
  const p_id = getOtherUserId(conversation, userId);
  const last = getVisibleMessages(conversation, userId).at(-1);
  // This is the other party's read time, because `read` tells whether they have seen this user's
  // last message.
  const readTime = conversation.read[p_id];
  return {
    ...getChatProfile(world, p_id),
    p_id,
    msg_id: conversation.id,
    last_update: last?.send_time,
    read: last?.sender_id === userId && (readTime ?? 0) >= last.send_time,
    read_time: readTime,
    content: last?.content || (last?.img ? '📷' : ''),
    new_msgs: countUnread(conversation, userId),
    listing_id: conversation.listings.at(-1),
  };
}
