import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvikImage } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { numberWithCommas } from '@/app/domain';
import { strings } from '@/app/texts';
import {
  BaseTarvikPressable,
  colors,
  getSize,
  rounded,
  spacing,
  TarvikShadow,
  TarvikText,
  transparentColor,
} from '@/ui-kit';
import type { DeveloperProject } from '../operations';
import { CategoryChips } from '../parts/CategoryChips';
import { ProjectBadges } from '../parts/ProjectBadges';
import { getProjectFileUrl, getProjectPictureUrl, getProjectTitle } from '../projectTexts';

export const ProjectItemCard = memo(function ProjectItemCard({ project }: { project: DeveloperProject }) {
  const { navigate } = useAppNavigation();
  const { cover_img, icon, marker_color, address, listing_categories, starting_price } = project;
  return (
    <TarvikShadow size="xs" containerStyle={styles.card}>
      <BaseTarvikPressable
        containerStyle={styles.shape}
        accessibilityRole="button"
        onPress={() => navigate('ProjectDetailScreen', { project })}
      >
        <View style={styles.picture}>
          {cover_img ? (
            <TarvikImage
              source={{ uri: getProjectPictureUrl(cover_img) }}
              style={StyleSheet.absoluteFill}
              resizeMode="cover"
            />
          ) : null}
          <ProjectBadges project={project} color={colors.YELLOW_07} />
          {starting_price ? (
            <TarvikText type="body-2" fontWeight="medium" color={colors.WHITE} customStyle={styles.price}>
              {strings('price_from', { price: numberWithCommas(starting_price / 1000) })}
            </TarvikText>
          ) : null}
        </View>
        <View style={styles.row}>
          <View style={styles.texts}>
            <TarvikText type="subtitle-3">{getProjectTitle(project)}</TarvikText>
            <CategoryChips ids={listing_categories} />
            <TarvikText type="body-3" color={colors.GRAY_05}>
              {address}
            </TarvikText>
          </View>
          {icon ? (
            <View style={[styles.icon, { backgroundColor: marker_color ?? colors.GOLDEN_09 }]}>
              <TarvikImage
                source={{ uri: getProjectFileUrl(icon) }}
                style={styles.emblem}
                resizeMode="contain"
              />
            </View>
          ) : null}
        </View>
      </BaseTarvikPressable>
    </TarvikShadow>
  );
});

const { width: side } = getSize(64, 64);

const styles = StyleSheet.create({
  card: { ...rounded.sm, ...spacing.mx4, ...spacing.mb3, backgroundColor: colors.WHITE },
  shape: { ...rounded.sm, overflow: 'hidden' },
  picture: {
    height: getSize(360, 140).height,
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    padding: 10,
    backgroundColor: colors.GRAY_02,
  },
  // Dark background, so that the price is readable on any picture.
  price: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: transparentColor(colors.BLACK, 0.45),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 4 },
  icon: { width: side, height: side, alignItems: 'center', justifyContent: 'center', ...rounded.sm },
  emblem: { width: side * 0.7, height: side * 0.7 },
});
