import SendHorizontal from 'lucide-react-native/icons/send-horizontal';
import { StyleSheet, View } from 'react-native';
import { useOrder } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { appStore, useAppSelector } from '@/app/core/store';
import { useUploadFile } from '@/app/core/upload';
import { setUploadedImage } from '@/app/state';
import { strings } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import { ClickableIcon, colors, type IconDrawing, Spinner, toast } from '@/ui-kit';
import { useSendMessage } from '../line/useSendMessage';
import { useSendText } from './useSendText';

// Points where the text goes.
const SendIcon: IconDrawing = ({ width, height, color }) => (
  <View style={isRightToLeft() && styles.mirrored}>
    <SendHorizontal width={width} height={height} color={color} />
  </View>
);

export function SendButton() {
  const text = useAppSelector((state) => state.chat.text);
  const image = useAppSelector((state) => state.chat.uploadedImage);
  const sendText = useSendText();
  const { sendImageMessage } = useSendMessage();
  const { upload } = useUploadFile();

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
  return (
    <ClickableIcon
      icon={SendIcon}
      size={30}
      color={text || image ? colors.PRIMARY : colors.GRAY_03}
      onPress={send}
      accessibilityLabel={strings('send')}
    />
  );
}

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
