import type { Thread } from '@/contract/generated/server';
import type { Control } from '../control';
import type { World } from '../world';
import type { Conversation } from './conversation';
import { otherParty } from './conversations';
import { findParty } from './parties';

/** What a phone shows of a message while its conversation is not open. */
export function pushMessage(
  control: Control,
  world: World,
  { msg_id, sender_id, content }: Thread,
  conversation: Conversation,
) {
  control.push(otherParty(conversation, sender_id), {
    data: { msg_id },
    notification: { title: findParty(world, sender_id)?.name, body: content ?? '' },
  });
}
