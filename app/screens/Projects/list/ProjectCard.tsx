import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RealEstatesProject } from '@/app/api/projects';
import { TarvikImage } from '@/app/components';
import { getFullPictureUrl } from '@/app/components/listing';
import { asList } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { BaseTarvikPressable, colors, rounded, spacing, TarvikShadow, TarvikText } from '@/ui-kit';
import { formatStartingPrice, getProjectTitle } from '../projectTexts';

export const ProjectCard = memo(function ProjectCard({ project }: { project: RealEstatesProject }) {
  const { navigate } = useAppNavigation();
  const { imgs, real_estate_developer: developer } = project;
  const picture = asList(imgs)[0];
  return (
    <TarvikShadow size="sm" containerStyle={styles.card}>
      <BaseTarvikPressable
        containerStyle={styles.shape}
        accessibilityRole="button"
        onPress={() => navigate('ProjectDetailScreen', { project })}
      >
        <View style={styles.picture}>
          {picture && (
            <TarvikImage
              source={{ uri: getFullPictureUrl(picture) }}
              style={StyleSheet.absoluteFill}
              resizeMode="cover"
            />
          )}
        </View>
        <View style={styles.row}>
          <View style={styles.texts}>
            <TarvikText type="subtitle-2" numberOfLines={1}>
              {getProjectTitle(project)}
            </TarvikText>
            <TarvikText type="body-2" color={colors.PRIMARY_07} fontWeight="medium">
              {formatStartingPrice(project)}
            </TarvikText>
          </View>
          {developer?.logo_img ? (
            <TarvikImage source={{ uri: developer.logo_img }} style={styles.logo} resizeMode="contain" />
          ) : null}
        </View>
      </BaseTarvikPressable>
    </TarvikShadow>
  );
});

const styles = StyleSheet.create({
  card: { ...rounded.md, ...spacing.mx4, ...spacing.my2, backgroundColor: colors.WHITE },
  shape: { ...rounded.md, overflow: 'hidden' },
  picture: { width: '100%', height: 150, backgroundColor: colors.GRAY_01 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 2 },
  logo: { width: 50, height: 50 },
});
