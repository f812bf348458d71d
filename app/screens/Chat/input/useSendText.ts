import { appStore } from '@/app/core/store';
import { write } from '../line/field';
import { useTalk } from '../line/talk';
import { useSendMessage } from '../line/useSendMessage';

/** Empties the field at once: a text that cannot be sent comes back into it. */
export function useSendText() {
  const talk = useTalk();
  const { sendTextMessage } = useSendMessage();
  return () => {
    const { text } = appStore.getState().chat;
    write(talk, '');
    if (text.trim()) sendTextMessage(text);
  };
}
