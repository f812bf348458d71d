import type { Thread } from '@/app/api/chat';
import { appStore } from '@/app/core/store';
import type { ConversationIds } from './conversation';

/**
 * The content of every voice note. The server and other devices recognize voice notes by this text, so never
 * translate it.
 */
export const VOICE_NOTE = 'رسالة صوتية';

export const isVoiceNote = ({ content, payload }: Pick<Thread, 'content' | 'payload'>) =>
  Boolean(payload) && (content === VOICE_NOTE || content === 'Voice message');

/** The fields of a message that are sent to the server, over both the socket and HTTP. */
export interface SendRecord {
  pId: number;
  content: string;
  img?: string;
  payload?: string;
  listing_id?: number;
}

/** A picture or voice note on this device, which is uploaded before the message is sent. */
export interface LocalFile {
  path: string;
  /** The message field that receives the name of the uploaded file. */
  messageField: 'img' | 'payload';
  /** Uploads the file and returns its stored name, or undefined if the file type isn't supported. */
  upload: () => Promise<string | undefined>;
}

export interface OutgoingMessage {
  id: number;
  conversation: ConversationIds;
  record: SendRecord;
  file?: LocalFile;
  /**
   * The server time of the previous message. Only a newer message can be the server's copy of this message.
   * An older message with the same content is a different message.
   */
  sentAfter: number;
}

export const isMediaMessage = ({ record, file }: OutgoingMessage) =>
  Boolean(file || record.img || record.payload);

const MINUTE = 60_000;

let lastId = 0;

export function createOutgoingMessage(
  conversation: ConversationIds,
  content: string,
  file?: LocalFile,
): OutgoingMessage {
  const record: SendRecord = { pId: conversation.peerId, content };
  if (conversation.listingId) record.listing_id = conversation.listingId;
  const { sections, offset } = appStore.getState().chat;
  // The value of `sentAfter` if no earlier message is loaded. An empty conversation has no earlier messages,
  // so 0 is enough. A conversation that is still loading may have some, so use the current time to exclude
  // them. Subtract a minute, because this device's clock may be wrong.
  const earliest = offset === undefined ? Date.now() - MINUTE : 0;
  lastId += 1;
  return { id: lastId, conversation, record, file, sentAfter: sections[0]?.data[0]?.send_time ?? earliest };
}

type MessageContent = Partial<Pick<Thread, 'sender_id' | 'content' | 'img' | 'payload'>>;

/** Whether a message has the same sender, text, and files as the outgoing message. */
export const hasSameContent = ({ conversation, record }: OutgoingMessage, message: MessageContent) =>
  message.sender_id === conversation.ownId &&
  // Ignores spaces at both ends, because the server may remove them.
  (message.content ?? '').trim() === record.content.trim() &&
  (message.img || undefined) === record.img &&
  (message.payload || undefined) === record.payload;

const getWords = (text?: string | null): string[] => text?.match(/\p{L}+/gu) ?? [];

/**
 * Whether a message from the server may be the outgoing message with an edited text. The server hides phone
 * numbers, for example. At least one word must match: otherwise, it may be a different message that the user
 * sent from another device.
 */
export function mayBeEditedServerCopy(outgoing: OutgoingMessage, message: MessageContent) {
  const { content } = outgoing.record;
  if (!hasSameContent(outgoing, { ...message, content })) return false;
  const [sentWords, receivedWords] = [getWords(content), getWords(message.content)];
  // To hide a phone number, the server may replace all digits with the same letter.
  const isMask = new Set(receivedWords.join('')).size < 2;
  const isRecognizable = sentWords.length ? sentWords.some((word) => receivedWords.includes(word)) : isMask;
  return isMediaMessage(outgoing) || isRecognizable;
}

/**
 * Returns whether a message from the server is a copy of the outgoing message. Excludes older messages with
 * the same content.
 */
export const isServerCopy = (outgoing: OutgoingMessage, message: Thread) =>
  message.send_time > outgoing.sentAfter && hasSameContent(outgoing, message);
