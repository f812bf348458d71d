import Mic from 'lucide-react-native/icons/mic';
import { useSubmit } from '@/app/components';
import { appStore, useAppSelector } from '@/app/core/store';
import { setUploadedImage } from '@/app/state';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, Spinner } from '@/ui-kit';
import { useSendMessage } from '../messaging/useSendMessage';
import { useVoiceRecorder } from '../voice/useVoiceRecorder';
import { SendIconButton } from './SendIconButton';
import { useSendInputText } from './useSendInputText';

export function SendButton() {
  const text = useAppSelector((state) => state.chat.text);
  const image = useAppSelector((state) => state.chat.uploadedImage);
  const peerId = useAppSelector((state) => state.chat.user?.user_id);
  const sendText = useSendInputText();
  const { sendImageMessage } = useSendMessage();
  const { startRecording } = useVoiceRecorder();

  const { submit: sendImage, isPending } = useSubmit(['sendImage', peerId], async (path: string) => {
    await sendImageMessage(path);
    if (appStore.getState().chat.uploadedImage === path) appStore.dispatch(setUploadedImage(undefined));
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
