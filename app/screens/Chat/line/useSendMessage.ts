import { appConfig } from '@/app/core/config';
import { dropOnSessionChange } from '@/app/core/session';
import { useUploadFile } from '@/app/core/upload';
import { backgroundUpload, cancelBackgroundUpload } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { deliver } from './deliver';
import { createOutgoing, type LocalFile, VOICE_NOTE } from './outgoing';
import { useTalk } from './talk';

const folder = appConfig.folders.chat;

function tellPicture(error: unknown): never {
  toast({ type: 'error', body: strings('image_not_uploaded') });
  throw error;
}

/** Each sends to whom and about what was open when it was taken from here. */
export function useSendMessage() {
  const talk = useTalk();
  const { upload } = useUploadFile();
  const send = async (content: string, file?: LocalFile) => {
    if (talk) await deliver(createOutgoing(talk, content, file));
  };
  return {
    sendTextMessage: (content: string) => send(content),
    /** Pictures and voice notes are files of this device. */
    sendImageMessage: (path: string) =>
      send('', { path, as: 'img', upload: () => upload({ path, folder }).catch(tellPicture) }),
    sendVoiceMessage: (path: string) =>
      send(VOICE_NOTE, {
        path,
        as: 'payload',
        upload: async () => {
          // A try that a sign-out has cut off still counts as running.
          await cancelBackgroundUpload(path);
          return dropOnSessionChange(backgroundUpload({ path, folder }));
        },
      }),
  };
}
