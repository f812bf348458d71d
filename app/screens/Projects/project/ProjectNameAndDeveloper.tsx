import { StyleSheet, View } from 'react-native';
import { TarvikImage } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { BaseTarvikPressable, colors, getSize, rounded, TarvikText } from '@/ui-kit';
import type { RealEstateProjectDetails } from '../operations';
import { CategoryChips } from '../parts/CategoryChips';
import { getProjectFileUrl, getProjectTitle } from '../projectTexts';

/** Shows the name, address, and developer of a project. A press opens the developer's screen. */
export function ProjectNameAndDeveloper({ project }: { project: RealEstateProjectDetails }) {
  const { navigate } = useAppNavigation();
  const { icon, marker_color, address, listing_categories, real_estate_developer: developer } = project;
  const developerId = developer?.id;
  return (
    <View style={styles.block}>
      <CategoryChips ids={listing_categories} />
      <BaseTarvikPressable
        accessibilityRole={developerId ? 'button' : 'none'}
        disabled={!developerId}
        onPress={() => developerId && navigate('DeveloperDetailScreen', { developerId })}
        style={styles.row}
      >
        <View style={[styles.icon, { backgroundColor: marker_color ?? colors.GOLDEN_09 }]}>
          {icon ? (
            <TarvikImage
              source={{ uri: getProjectFileUrl(icon) }}
              style={styles.emblem}
              resizeMode="contain"
            />
          ) : null}
        </View>
        <View style={styles.texts}>
          <TarvikText type="subtitle-1">{getProjectTitle(project)}</TarvikText>
          <TarvikText type="body-2" color={colors.GRAY_05}>
            {address}
          </TarvikText>
          <TarvikText type="body-3" fontWeight="medium" color={colors.PRIMARY_07}>
            {developer?.name}
          </TarvikText>
        </View>
      </BaseTarvikPressable>
    </View>
  );
}

const { width: side } = getSize(64, 64);

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: side, height: side, alignItems: 'center', justifyContent: 'center', ...rounded.sm },
  emblem: { width: side * 0.7, height: side * 0.7 },
  texts: { flex: 1 },
});
