import { deliver } from './deliver';
import { createOutgoing, VOICE_NOTE } from './outgoing';
import { useTalk } from './talk';

/** Each sends to whom and about what was open when it was taken from here. */
export function useSendMessage() {
  const talk = useTalk();
  const send = async (content: string, media?: { img?: string; file?: string }) => {
    if (talk) await deliver(createOutgoing(talk, { content, img: media?.img }, media?.file));
  };
  return {
    sendTextMessage: (content: string) => send(content),
    sendImageMessage: (img: string) => send('', { img }),
    /** Takes the recorded file, which is uploaded first. */
    sendVoiceMessage: (file: string) => send(VOICE_NOTE, { file }),
  };
}
