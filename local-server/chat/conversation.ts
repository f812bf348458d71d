import type { Thread } from '@/contract/generated/server';

export interface Conversation {
  /** Who has begun it stands first. */
  id: string;
  parties: [number, number];
  /** The oldest first. */
  messages: Thread[];
  /** What it was about, the latest last. */
  listings: number[];
  /** By user: up to when they have read it, and up to when they have deleted it. */
  read: Record<number, number>;
  deleted: Record<number, number>;
}

export const begin = (from: number, to: number): Conversation => ({
  id: `${from}-${to}`,
  parties: [from, to],
  messages: [],
  listings: [],
  read: {},
  deleted: {},
});
