import Images from 'lucide-react-native/icons/images';
import { StyleSheet, View } from 'react-native';
import { handleUnreadableImage } from '@/app/core/upload';
import { strings } from '@/app/texts';
import { type AlbumItem, type MediaKind, photos } from '@/platform/photos';
import { TopAppBar } from '@/ui-kit';
import { VideoCameraIcon } from '../VideoCameraIcon';
import { WideButton } from '../WideButton';

interface MediaTypeSelectionProps {
  goBack: () => void;
  onChoose: (kind: MediaKind) => void;
  onSelect: (items: AlbumItem[]) => void;
}

export function MediaTypeSelection({ goBack, onChoose, onSelect }: MediaTypeSelectionProps) {
  async function choose(kind: MediaKind) {
    if (!photos.usesFileDialog) return onChoose(kind);
    const items = await photos.getAlbumMedia('', kind, 0).catch(handleUnreadableImage);
    if (items?.length) onSelect(items);
  }
  return (
    <>
      <TopAppBar text={strings('upload_image_or_video')} goBack={goBack} />
      <View style={styles.buttons}>
        <WideButton icon={Images} text="upload_image" onPress={() => choose('photo')} />
        <WideButton icon={VideoCameraIcon} text="upload_video" onPress={() => choose('video')} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 12, padding: 16 } });
