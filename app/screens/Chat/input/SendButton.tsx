import Mic from 'lucide-react-native/icons/mic';
import { useOrder } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { appStore, useAppSelector } from '@/app/core/store';
import { useUploadFile } from '@/app/core/upload';
import { setUploadedImage } from '@/app/state';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, Spinner, toast } from '@/ui-kit';
import { useSendMessage } from '../line/useSendMessage';
import { useVoiceRecorder } from '../voice/useVoiceRecorder';
import { SendIconButton } from './SendIconButton';
import { useSendText } from './useSendText';

export function SendButton() {
  const text = useAppSelector((state) => state.chat.text);
  const image = useAppSelector((state) => state.chat.uploadedImage);
  const sendText = useSendText();
  const { sendImageMessage } = useSendMessage();
  const { upload } = useUploadFile();
  const { startRecording } = useVoiceRecorder();

  // A picture that could not be sent stays, with the button to try it again.
  const { order: sendImage, isPending } = useOrder('sendImage', async (path: string) => {
    const fileName = await upload({ path, folder: appConfig.folders.chat }).catch((error) => {
      toast({ type: 'error', body: strings('image_not_uploaded') });
      throw error;
    });
    if (appStore.getState().chat.uploadedImage === path) appStore.dispatch(setUploadedImage(undefined));
    if (fileName) await sendImageMessage(fileName);
  });

  function send() {
    sendText();
    if (image) sendImage(image);
  }

  if (isPending) return <Spinner color={colors.PRIMARY} />;
  if (!text && !image) {
    return (
      <ClickableIcon
        icon={Mic}
        size={30}
        color={colors.PRIMARY}
        onPress={startRecording}
        accessibilityLabel={strings('record_voice')}
      />
    );
  }
  return <SendIconButton onPress={send} />;
}
