import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvikImage } from '@/app/components';
import { openImagePicker, requestCameraPermissions, requestImagePermissions } from '@/app/core/permissions';
import { refuseUnreadable, useUploadFile } from '@/app/core/upload';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { photos } from '@/platform/photos';
import { ActionSheet, colors, Loader, TarvikText, TarvikTextButton, toast } from '@/ui-kit';

const BOX = { width: 800, height: 800 };
const QUALITY = 0.9;

async function takePhoto() {
  if (!(await requestCameraPermissions())) return undefined;
  // Backing out and a failed camera alike leave the picture as it was.
  const photo = await photos
    .capture({ ...BOX, quality: QUALITY, crop: true })
    .catch(refuseUnreadable)
    .catch(() => null);
  return photo?.path;
}

async function choosePhoto() {
  if (!(await requestImagePermissions())) return undefined;
  const { images } = await openImagePicker({ ...BOX, compressionRatio: QUALITY });
  return images[0]?.path;
}

interface UploadUserImageProps {
  /** Shown at first; later changes are not followed. */
  img: string;
  /** Gets each upload as it starts: the stored file's name, or nothing when it failed. */
  onUpload: (upload: Promise<string | undefined>) => void;
}

export function UploadUserImage({ img, onUpload }: UploadUserImageProps) {
  const { user } = useUser();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [shown, setShown] = useState(img);
  const stored = useRef(img);
  const { upload, isUploading } = useUploadFile();

  async function send(path: string) {
    setShown(path);
    try {
      const fileName = await upload({ path, folder: 'users' });
      if (fileName) stored.current = path;
      return fileName;
    } catch {
      toast({ type: 'error', body: strings('image_not_uploaded') });
      return undefined;
    } finally {
      setShown(stored.current);
    }
  }

  async function change(pick: () => Promise<string | undefined>) {
    const path = await pick();
    if (path) onUpload(send(path));
  }

  if (!user) return null;
  return (
    <View style={styles.block}>
      <TarvikText type="subtitle-3">{strings('user_image')}</TarvikText>
      <View style={styles.row}>
        {isUploading ? (
          <View style={[styles.picture, styles.busy]}>
            <Loader size="small" />
          </View>
        ) : (
          <TarvikImage source={{ uri: shown }} style={styles.picture} accessible={false} />
        )}
        <TarvikTextButton
          title={strings('change_image')}
          disabled={isUploading}
          onPress={() => setIsSheetOpen(true)}
          containerStyle={styles.button}
        />
      </View>
      <ActionSheet
        visible={isSheetOpen}
        onDismiss={() => setIsSheetOpen(false)}
        title={strings('add_image')}
        items={[
          { label: strings('add_image_from_camera'), action: () => change(takePhoto) },
          { label: strings('add_image_from_files'), action: () => change(choosePhoto) },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 65, height: 65, borderRadius: 33, backgroundColor: colors.GRAY_02 },
  busy: { alignItems: 'center', justifyContent: 'center' },
  button: { alignSelf: 'center' },
});
