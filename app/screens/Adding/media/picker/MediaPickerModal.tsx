import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCloseOnLinkOrPushMessage } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import type { Album, AlbumItem, MediaKind } from '@/platform/photos';
import { colors, TarvikModal } from '@/ui-kit';
import { AlbumMedia } from './AlbumMedia';
import { Albums } from './Albums';
import { MediaTypeSelection } from './MediaTypeSelection';

interface MediaPickerModalProps {
  isVisible: boolean;
  setVisible: (isVisible: boolean) => void;
  onMediaSelected: (items: AlbumItem[]) => void;
  /** The media type that is selected first. By default, the user chooses between photos and videos. */
  mediaType?: MediaKind;
}

/** Lets the user choose a media type, then an album, then photos or a video. */
export function MediaPickerModal({
  isVisible,
  setVisible,
  onMediaSelected,
  mediaType,
}: MediaPickerModalProps) {
  const [kind, setKind] = useState(mediaType);
  const [album, setAlbum] = useState<Album>();

  function close() {
    setVisible(false);
    setAlbum(undefined);
    setKind(undefined);
  }
  function goBack() {
    if (album) setAlbum(undefined);
    else if (kind) setKind(undefined);
    else close();
  }
  function select(items: AlbumItem[]) {
    close();
    onMediaSelected(items);
  }
  useCloseOnLinkOrPushMessage(close);

  return (
    <TarvikModal
      visible={isVisible}
      dismissable
      onDismiss={goBack}
      accessibilityLabel={strings('upload_image_or_video')}
      containerStyle={styles.page}
    >
      {!kind && <MediaTypeSelection goBack={goBack} onChoose={setKind} onSelect={select} />}
      {kind && !album && <Albums kind={kind} goBack={goBack} onChoose={setAlbum} />}
      {kind && album && <AlbumMedia kind={kind} album={album} goBack={goBack} onSelect={select} />}
    </TarvikModal>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%', borderRadius: 0, padding: 0, backgroundColor: colors.GRAY_01 },
});
