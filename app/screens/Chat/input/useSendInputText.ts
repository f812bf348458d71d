import { appStore } from '@/app/core/store';
import { setText } from '@/app/state';
import { useSendMessage } from '../messaging/useSendMessage';

/** Returns a function that sends the entered text and clears the input at once. */
export function useSendInputText() {
  const { sendTextMessage } = useSendMessage();
  return () => {
    const { text } = appStore.getState().chat;
    appStore.dispatch(setText(''));
    if (text.trim()) sendTextMessage(text);
  };
}
