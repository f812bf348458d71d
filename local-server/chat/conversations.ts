import type { Msg, Thread } from '@/contract/generated/server';
import type { World } from '../world';
import { begin, type Conversation } from './conversation';
import { findParty } from './parties';
import { sampleConversations } from './samples';

export type Written = Pick<Thread, 'content' | 'payload' | 'img' | 'reminder' | 'attachment' | 'buttons'>;

const createConversations = (world: World) =>
  new Map(sampleConversations(world).map((conversation) => [conversation.id, conversation]));
export const conversations = (world: World) => world.keep(createConversations);

export const findBetween = (world: World, one: number, other: number) =>
  conversations(world).get(`${one}-${other}`) ?? conversations(world).get(`${other}-${one}`);

export const otherParty = ({ parties: [one, other] }: Conversation, userId: number) =>
  one === userId ? other : one;

export const visibleTo = ({ messages, deleted }: Conversation, userId: number) =>
  messages.filter(({ send_time }) => send_time > (deleted[userId] ?? 0));

const countUnread = (conversation: Conversation, userId: number) =>
  visibleTo(conversation, userId).filter(
    ({ sender_id, send_time }) => sender_id !== userId && send_time > (conversation.read[userId] ?? 0),
  ).length;

export function markRead(conversation: Conversation, userId: number) {
  conversation.read[userId] = Math.max(Date.now(), conversation.messages.at(-1)?.send_time ?? 0);
}

/** Those of a user's that hold something, the latest first. */
export function conversationsOf(world: World, userId: number) {
  const latest = (one: Conversation) => one.messages.at(-1)?.send_time ?? 0;
  return [...conversations(world).values()]
    .filter((one) => one.parties.includes(userId) && visibleTo(one, userId).length)
    .sort((one, other) => latest(other) - latest(one));
}

export const countAllUnread = (world: World, userId: number) =>
  conversationsOf(world, userId).reduce((sum, one) => sum + countUnread(one, userId), 0);

export function write(world: World, from: number, to: number, written: Written, listingId?: number) {
  let conversation = findBetween(world, from, to);
  if (!conversation) {
    conversation = begin(from, to);
    conversations(world).set(conversation.id, conversation);
  }
  const { messages, listings } = conversation;
  // Together with its writer the time tells a message from all others.
  const send_time = Math.max(Date.now(), (messages.at(-1)?.send_time ?? 0) + 1);
  const message: Thread = { msg_id: conversation.id, sender_id: from, send_time, ...written };
  messages.push(message);
  if (listingId) conversation.listings = [...listings.filter((id) => id !== listingId), listingId];
  world.tell(message, conversation);
  return message;
}

/** A conversation as one of its two parties sees it in the list. */
export function summarize(world: World, conversation: Conversation, userId: number): Msg {
  const p_id = otherParty(conversation, userId);
  const last = visibleTo(conversation, userId).at(-1);
  const readTime = conversation.read[p_id];
  return {
    ...findParty(world, p_id),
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
