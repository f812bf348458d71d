import { appStore } from '@/app/core/store';
import { useWritableConversation } from '../messaging/conversation';
import { setInputText } from '../messaging/inputText';
import { useSendMessage } from '../messaging/useSendMessage';

/**
 * Returns a function that sends the entered text. The function clears the input at once; if sending fails,
 * the text returns to the input.
 */
export function useSendInputText() {
  const conversation = useWritableConversation();
  const { sendTextMessage } = useSendMessage();
  return () => {
    const { text } = appStore.getState().chat;
    setInputText(conversation, '');
    if (text.trim()) sendTextMessage(text);
  };
}
