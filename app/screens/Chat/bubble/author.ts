import type { Thread } from '@/app/api/chat';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { announce } from '@/platform/announce';
import { isVoiceNote } from '../line/outgoing';

/** Seen by the side on which a message stands; who listens is told. */
export const authorOf = ({ sender_id }: Thread, { auth, chat }: AppState) =>
  sender_id === auth.user?.user_id ? strings('you') : (chat.user?.name ?? '');

export function announceMessage(message: Thread) {
  const state = appStore.getState();
  if (message.sender_id === state.auth.user?.user_id) return;
  const said = isVoiceNote(message) ? strings('voice_message') : message.content || strings('image');
  announce([authorOf(message, state), said].filter(Boolean).join(': '));
}
