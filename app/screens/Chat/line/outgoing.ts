import type { Thread } from '@/app/api/chat';
import { appStore } from '@/app/core/store';
import type { Talk } from './talk';

/** What a voice note is known by, beside its file. */
export const VOICE_NOTE = 'رسالة صوتية';

export const isVoiceNote = ({ content, payload }: Pick<Thread, 'content' | 'payload'>) =>
  Boolean(payload) && (content === VOICE_NOTE || content === 'Voice message');

/** A message as it leaves the client, over the socket and through the server alike. */
export interface SendRecord {
  pId: number;
  content: string;
  img?: string;
  payload?: string;
  listing_id?: number;
}

/** A picture or a voice note of this device, which is uploaded first. */
export interface LocalFile {
  path: string;
  /** The field of the message that gets the uploaded file's name. */
  as: 'img' | 'payload';
  /** Gives that name, or nothing for a file of a kind that is not taken. */
  upload: () => Promise<string | undefined>;
}

export interface Outgoing {
  talk: Talk;
  record: SendRecord;
  file?: LocalFile;
  /** By the server's clock: it cannot have arrived earlier. */
  since: number;
}

export const isMedia = ({ record, file }: Outgoing) => Boolean(file || record.img || record.payload);

const MINUTE = 60_000;

export function createOutgoing(talk: Talk, content: string, file?: LocalFile): Outgoing {
  const record: SendRecord = { pId: talk.pId, content };
  if (talk.listingId) record.listing_id = talk.listingId;
  const { sections, offset } = appStore.getState().chat;
  // This device's clock may be wrong. It is asked only before the conversation has loaded.
  const earliest = offset === undefined ? Date.now() - MINUTE : 0;
  return { talk, record, file, since: sections[0]?.data[0]?.send_time ?? earliest };
}

type Said = Partial<Pick<Thread, 'sender_id' | 'content' | 'img' | 'payload'>>;

/** Whether a message of this conversation says the same. */
export const isSame = ({ talk, record }: Outgoing, message: Said) =>
  message.sender_id === talk.userId &&
  // A text that came back into the field ends with a blank there.
  (message.content ?? '').trim() === record.content.trim() &&
  (message.img || undefined) === record.img &&
  (message.payload || undefined) === record.payload;

const wordsOf = (text?: string | null): string[] => text?.match(/\p{L}+/gu) ?? [];

/**
 * Whether the server may have made a message of this one: it hides phone numbers, for example. Another
 * device of the same user may say something else meanwhile.
 */
export function isMadeOf(outgoing: Outgoing, message: Said) {
  const { content } = outgoing.record;
  if (!isSame(outgoing, { ...message, content })) return false;
  const [words, left] = [wordsOf(content), wordsOf(message.content)];
  // A hidden digit may have become a letter, and each the same one.
  const isMask = new Set(left.join('')).size < 2;
  const isKept = words.length ? words.some((word) => left.includes(word)) : isMask;
  return isMedia(outgoing) || isKept;
}

/** Whether a message that the server holds is this one. */
export const isArrived = (outgoing: Outgoing, message: Thread) =>
  message.send_time > outgoing.since && isSame(outgoing, message);
