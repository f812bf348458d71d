import type { Thread } from '@/contract/generated/server';

export interface Conversation {
  /** Both user ids, e.g. "100001-100002". The user who started the conversation comes first. */
  id: string;
  parties: [number, number];
  /** Oldest first. */
  messages: Thread[];
  /** Ids of the listings discussed, latest last. */
  listings: number[];
  /** By user id: the time up to which the user has read the messages. */
  read: Record<number, number>;
  /** By user id: the time up to which the user has deleted the messages. */
  deleted: Record<number, number>;
}

export const createConversation = (userId: number, otherUserId: number): Conversation => ({
  id: `${userId}-${otherUserId}`,
  parties: [userId, otherUserId],
  messages: [],
  listings: [],
  read: {},
  deleted: {},
});
