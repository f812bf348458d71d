import type { Thread } from '@/app/api/chat';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { announceForAccessibility } from '@/platform/announce';
import { isVoiceNote } from '../messaging/outgoingMessage';

/**
 * Returns the name of a message's author. Only for screen readers: visually, the side on which a message
 * appears shows who wrote the message.
 */
export const getAuthorName = ({ sender_id }: Thread, { auth, chat }: RootState) =>
  sender_id === auth.user?.user_id ? strings('you') : (chat.user?.name ?? '');

export function announceMessageToScreenReader(message: Thread) {
  const state = appStore.getState();
  if (message.sender_id === state.auth.user?.user_id) return;
  const text = isVoiceNote(message) ? strings('voice_message') : message.content || strings('image');
  announceForAccessibility([getAuthorName(message, state), text].filter(Boolean).join(': '));
}
