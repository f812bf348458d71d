import { deliver } from './deliver';
import { createOutgoing, type SendRecord, VOICE_NOTE } from './outgoing';
import { useTalk } from './talk';

/** Each sends to whom and about what was open when it was taken from here. */
export function useSendMessage() {
  const talk = useTalk();
  const send = async (message: Omit<SendRecord, 'pId' | 'listing_id'>) => {
    if (talk) await deliver(createOutgoing(talk, message));
  };
  return {
    sendTextMessage: (content: string) => send({ content }),
    sendImageMessage: (img: string) => send({ content: '', img }),
    sendVoiceMessage: (payload: string) => send({ content: VOICE_NOTE, payload }),
  };
}
