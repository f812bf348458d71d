import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import type { AlbumItem } from '@/platform/photos';
import { colors, TarvikText } from '@/ui-kit';
import { MediaCell } from './MediaCell';

interface ImageViewProps {
  item: AlbumItem;
  /** The photo's position in the selection, starting at 1. 0 if the photo isn't selected. */
  selectionNumber: number;
  onPress: () => void;
}

export const ImageView = ({ item, selectionNumber, onPress }: ImageViewProps) => (
  <MediaCell item={item} label={strings('image')} isChecked={selectionNumber > 0} onPress={onPress}>
    {selectionNumber > 0 && (
      <View style={styles.badge}>
        <TarvikText type="body-3" color={colors.WHITE}>
          {selectionNumber}
        </TarvikText>
      </View>
    )}
  </MediaCell>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 6,
    start: 6,
    minWidth: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.PRIMARY_07,
  },
});
