import Paperclip from 'lucide-react-native/icons/paperclip';
import X from 'lucide-react-native/icons/x';
import { Image, StyleSheet } from 'react-native';
import { useIsSubmitting } from '@/app/components';
import { SUPPORT_PEER_ID } from '@/app/components/chat';
import { openImagePicker } from '@/app/core/permissions';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { setUploadedImage } from '@/app/state';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, FieldLock } from '@/ui-kit';

const BOX = { width: 800, height: 800, compressionRatio: 0.9 };

/** Attaches a picture to the next message. Available only in the conversation with support. */
export function AttachmentButton() {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.chat.user);
  const image = useAppSelector((state) => state.chat.uploadedImage);
  const isSending = useIsSubmitting(['sendImage', user?.user_id]);
  if (user?.user_id !== SUPPORT_PEER_ID) return null;

  async function choose() {
    const { images } = await openImagePicker(BOX);
    // Ignore the picture if another conversation was opened while the user was in the gallery.
    if (images[0] && appStore.getState().chat.user === user) dispatch(setUploadedImage(images[0].path));
  }

  if (!image) {
    return (
      <ClickableIcon
        icon={Paperclip}
        size={24}
        color={colors.PRIMARY_05}
        onPress={choose}
        accessibilityLabel={strings('attach')}
      />
    );
  }
  return (
    <FieldLock isLocked={isSending}>
      <ClickableIcon
        icon={X}
        size={24}
        color={colors.GRAY_05}
        onPress={() => dispatch(setUploadedImage(undefined))}
        accessibilityLabel={strings('remove')}
      />
      <Image source={{ uri: image }} style={styles.picture} accessibilityLabel={strings('image')} />
    </FieldLock>
  );
}

const styles = StyleSheet.create({ picture: { width: 45, height: 45, borderRadius: 8 } });
