import { StyleSheet, View } from 'react-native';
import { convertSecondsToMMSS } from '@/app/texts';
import type { AlbumItem } from '@/platform/photos';
import { colors, TarvikText, transparentColor } from '@/ui-kit';
import { MediaCell } from './MediaCell';

export function VideoView({ item, onPress }: { item: AlbumItem; onPress: () => void }) {
  const length = convertSecondsToMMSS(item.image.playableDuration ?? 0);
  return (
    <MediaCell item={item} label={length} onPress={onPress}>
      <View style={styles.label}>
        <TarvikText type="body-3" color={colors.WHITE}>
          {length}
        </TarvikText>
      </View>
    </MediaCell>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    bottom: 4,
    start: 4,
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: transparentColor(colors.BLACK, 0.6),
  },
});
