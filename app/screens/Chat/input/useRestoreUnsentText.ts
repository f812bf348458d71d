import { useEffect } from 'react';
import { useAppSelector } from '@/app/core/store';
import { useWritableConversation } from '../messaging/conversation';
import { restoreUnsentText } from '../messaging/inputText';

/** Puts unsent text back into the input whenever its conversation is opened. */
export function useRestoreUnsentText() {
  const conversation = useWritableConversation();
  const openUser = useAppSelector((state) => state.chat.user);
  useEffect(() => {
    if (conversation && openUser) restoreUnsentText(conversation);
  }, [conversation, openUser]);
}
