import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Album } from '@/platform/photos';
import { BottomDrawer } from '../drawers';
import { useCloseOnLinkOrPushMessage } from '../handle';
import { AlbumsGrid } from './AlbumsGrid';
import { PhotosGrid } from './PhotosGrid';

interface ImagePickerDrawerProps {
  title?: string;
  visible: boolean;
  onImageSelected: (path: string) => void;
  onDismiss: () => void;
}

export function ImagePickerDrawer({
  title = '',
  visible,
  onImageSelected,
  onDismiss,
}: ImagePickerDrawerProps) {
  const [album, setAlbum] = useState<Album>();
  // Closes the whole drawer. The drawer's own `onDismiss` would only go back from an album to the list of
  // albums.
  useCloseOnLinkOrPushMessage(() => {
    if (visible) onDismiss();
  });
  return (
    <BottomDrawer
      visible={visible}
      title={album?.title ?? title}
      onDismiss={() => (album ? setAlbum(undefined) : onDismiss())}
    >
      <View style={styles.content}>
        {album ? (
          <PhotosGrid
            album={album}
            onSelectPhoto={(path) => {
              onImageSelected(path);
              setAlbum(undefined);
              onDismiss();
            }}
          />
        ) : (
          <AlbumsGrid onSelectAlbum={setAlbum} onFailure={onDismiss} />
        )}
      </View>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  content: { aspectRatio: 0.85, width: '100%' },
});
