import { ScrollView, StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { SvgPicture } from '@/platform/svgPicture';
import { getFontScale } from '@/platform/window';
import { colors, getSize, rounded, TarvikText } from '@/ui-kit';
import type { ProjectMeta } from '../operations';

const MIN_TILE_WIDTH = 76;

interface ProjectFeaturesProps {
  project: { meta_data?: { features?: ProjectMeta[] | null } | null };
}

/** Lists the features of a project. A feature without a value is only planned, so it is left out. */
export function ProjectFeatures({ project }: ProjectFeaturesProps) {
  const offered = project.meta_data?.features?.filter(({ value }) => value) ?? [];
  return (
    <View>
      <TarvikText type="subtitle-3" containerStyle={styles.title}>
        {strings('project_features')}
      </TarvikText>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
        tabIndex={0}
      >
        {offered.map(({ meta_key_id, meta_key_name, icon_url_svg }) => (
          <View key={meta_key_id} style={[styles.tile, { minWidth: MIN_TILE_WIDTH * getFontScale() }]}>
            <SvgPicture uri={icon_url_svg} size={45} />
            <TarvikText type="body-2" textAlign="center" numberOfLines={2} customStyle={styles.name}>
              {meta_key_name[appConfig.lang]}
            </TarvikText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingVertical: 8 },
  strip: { gap: 6, paddingHorizontal: 16 },
  tile: {
    ...getSize(76, 106),
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: 4,
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
    ...rounded.sm,
  },
  name: { fontSize: 11, lineHeight: 15 },
});
