import { appConfig } from '@/app/core/config';
import { neverSettleAfterSessionChange } from '@/app/core/session';
import { useUploadFile } from '@/app/core/upload';
import { backgroundUpload, cancelBackgroundUpload } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { useWritableConversation } from './conversation';
import { createOutgoingMessage, type LocalFile, VOICE_NOTE } from './outgoingMessage';
import { uploadAndSendMessage } from './uploadAndSendMessage';

const folder = appConfig.folders.chat;

function showImageUploadError(error: unknown): never {
  toast({ type: 'error', body: strings('image_not_uploaded') });
  throw error;
}

/**
 * Returns functions that send messages to the conversation that was open when the component rendered, even if
 * another one is opened later.
 */
export function useSendMessage() {
  const conversation = useWritableConversation();
  const { upload } = useUploadFile();
  const send = async (content: string, file?: LocalFile) => {
    if (conversation) await uploadAndSendMessage(createOutgoingMessage(conversation, content, file));
  };
  return {
    sendTextMessage: (content: string) => send(content),
    /** `path` is the path of a picture on this device. */
    sendImageMessage: (path: string) =>
      send('', {
        path,
        messageField: 'img',
        upload: () => upload({ path, folder }).catch(showImageUploadError),
      }),
    sendVoiceMessage: (path: string) =>
      send(VOICE_NOTE, {
        path,
        messageField: 'payload',
        upload: async () => {
          // Cancel an earlier upload of this file first: after
          // a sign-out, the upload still counts as running.
          await cancelBackgroundUpload(path);
          return neverSettleAfterSessionChange(backgroundUpload({ path, folder }));
        },
      }),
  };
}
