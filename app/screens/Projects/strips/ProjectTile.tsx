import { StyleSheet, View } from 'react-native';
import type { ProjectWithListings } from '@/app/api/projects';
import { TarvikImage } from '@/app/components';
import { BaseTarvikPressable, colors, getSize, rounded, TarvikText, transparentColor } from '@/ui-kit';
import { formatStartingPrice, getProjectTitle } from '../projectTexts';

interface ProjectTileProps {
  project: Pick<ProjectWithListings, 'title' | 'title_en' | 'starting_price'>;
  picture?: string;
  onPress: () => void;
}

/** Shows the picture of a project with its name and starting price. */
export const ProjectTile = ({ project, picture, onPress }: ProjectTileProps) => (
  <BaseTarvikPressable
    accessibilityRole="button"
    containerStyle={styles.tile}
    style={styles.content}
    onPress={onPress}
  >
    {picture ? (
      <TarvikImage
        source={{ uri: picture }}
        style={StyleSheet.absoluteFill}
        resizeMode="cover"
        // Decodes the picture at the size of the tile, because a row can have 50 full-size pictures.
        resizeMethod="resize"
      />
    ) : null}
    <View style={[StyleSheet.absoluteFill, styles.shade]} />
    <View style={styles.texts}>
      <TarvikText fontWeight="regular" color={colors.WHITE}>
        {getProjectTitle(project)}
      </TarvikText>
      <TarvikText type="caption-1" color={colors.WHITE}>
        {formatStartingPrice(project)}
      </TarvikText>
    </View>
  </BaseTarvikPressable>
);

const { width, height } = getSize(136, 170);

const styles = StyleSheet.create({
  tile: { width, height, overflow: 'hidden', backgroundColor: colors.GRAY_06, ...rounded.md },
  content: { flex: 1 },
  shade: { backgroundColor: transparentColor(colors.BLACK, 0.25) },
  texts: { position: 'absolute', bottom: '5%', start: '5%', end: '5%' },
});
