/*
 * Turns a chat message into a push notification for the other party, carrying the conversation id
 * as its data.
 */
import type { Thread } from '@/contract/generated/server';
import type { Control } from '../control';
import type { World } from '../world';
import type { Conversation } from './conversation';
import { getOtherUserId } from './conversations';
import { getChatProfile } from './parties';

/** Sends a push notification about a chat message to its receiver. */
export function pushMessage(
  control: Control,
  world: World,
  { msg_id, sender_id, content }: Thread,
  conversation: Conversation,
) {
  // The title is the sender's name, or undefined when the sender has no profile.
  control.push(getOtherUserId(conversation, sender_id), {
    data: { msg_id },
    notification: { title: getChatProfile(world, sender_id)?.name, body: content ?? '' },
  });
}
