import { Image, StyleSheet, View } from 'react-native';
import type { Album } from '@/platform/photos';
import { BaseTarvikPressable, colors, getSize, rounded, TarvikText } from '@/ui-kit';

export const formatAlbumTitle = ({ title, count }: Album) => `${title} (${count})`;

export function AlbumView({ album, onPress }: { album: Album; onPress: () => void }) {
  return (
    <View style={styles.cell}>
      <BaseTarvikPressable
        accessibilityRole="button"
        accessibilityLabel={formatAlbumTitle(album)}
        onPress={onPress}
        containerStyle={[styles.tile, getSize(162, 195)]}
      >
        {album.thumbnail && <Image source={{ uri: album.thumbnail.image.uri }} style={styles.picture} />}
        <TarvikText type="body-2" numberOfLines={1} customStyle={styles.title}>
          {formatAlbumTitle(album)}
        </TarvikText>
      </BaseTarvikPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', paddingTop: 12 },
  tile: { ...rounded.sm, backgroundColor: colors.WHITE },
  picture: { width: '100%', aspectRatio: 1 },
  // Not a padding: Android shrinks a text until it fits its view, and would ignore the padding.
  title: { marginHorizontal: 8, marginVertical: 4 },
});
