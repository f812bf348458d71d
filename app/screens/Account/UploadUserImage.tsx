import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvikImage, useUploadFormFile } from '@/app/components';
import { openImagePicker, requestCameraPermissions, requestImagePermissions } from '@/app/core/permissions';
import { handleUnreadableImage } from '@/app/core/upload';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { photos } from '@/platform/photos';
import { ActionSheet, colors, Loader, TarvikText, TarvikTextButton, toast } from '@/ui-kit';

const BOX = { width: 800, height: 800 };
const QUALITY = 0.9;

async function takePhoto() {
  if (!(await requestCameraPermissions())) return undefined;
  // If the user cancels or the camera fails, the current picture stays.
  const photo = await photos
    .capture({ ...BOX, quality: QUALITY, crop: true })
    .catch(handleUnreadableImage)
    .catch(() => null);
  return photo?.path;
}

async function choosePhoto() {
  if (!(await requestImagePermissions())) return undefined;
  const { images } = await openImagePicker({ ...BOX, compressionRatio: QUALITY });
  return images[0]?.path;
}

interface UploadUserImageProps {
  /** The picture shown at first. Later changes of this prop are ignored. */
  img: string;
  /**
   * Called when an upload starts. The promise resolves to the stored file's name, or to undefined if the
   * upload failed.
   */
  onUpload: (upload: Promise<string | undefined>) => void;
  /** Returns false after the user has left the form. */
  isFormOpen: () => boolean;
}

export function UploadUserImage({ img, onUpload, isFormOpen }: UploadUserImageProps) {
  const { user } = useUser();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [shownPath, setShownPath] = useState(img);
  const { upload, isUploading } = useUploadFormFile(isFormOpen);

  async function uploadPicture(path: string) {
    try {
      const fileName = await upload({ path, folder: 'users' });
      if (fileName) setShownPath(path);
      return fileName;
    } catch {
      toast({ type: 'error', body: strings('image_not_uploaded') });
      return undefined;
    }
  }

  async function changePicture(pick: () => Promise<string | undefined>) {
    const path = await pick();
    if (path) onUpload(uploadPicture(path));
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
          <TarvikImage source={{ uri: shownPath }} style={styles.picture} accessible={false} />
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
          { label: strings('add_image_from_camera'), action: () => changePicture(takePhoto) },
          { label: strings('add_image_from_files'), action: () => changePicture(choosePhoto) },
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
