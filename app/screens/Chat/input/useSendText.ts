import { appStore } from '@/app/core/store';
import { setText } from '@/app/state';
import { useSendMessage } from '../line/useSendMessage';

/** Empties the field at once: a text that cannot be sent comes back into it. */
export function useSendText() {
  const { sendTextMessage } = useSendMessage();
  return () => {
    const { text } = appStore.getState().chat;
    appStore.dispatch(setText(''));
    if (text.trim()) sendTextMessage(text);
  };
}
