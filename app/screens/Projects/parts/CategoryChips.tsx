import { StyleSheet, View } from 'react-native';
import { useCategories } from '@/app/api/categories';
import { appConfig } from '@/app/core/config';
import { colors, rounded, TarvikText } from '@/ui-kit';

/** Shows the names of the categories, e.g. which kinds of units a project offers. */
export function CategoryChips({ ids }: { ids?: number[] | null }) {
  const { categoriesWithoutAll } = useCategories();
  const names = ids?.flatMap((id) => categoriesWithoutAll.find((category) => category.id === id) ?? []);
  if (!names?.length) return null;
  return (
    <View style={styles.chips}>
      {names.map(({ id, [appConfig.lang]: name }) => (
        <View key={id} style={styles.chip}>
          <TarvikText type="caption-1" fontWeight="regular" color={colors.GRAY_06}>
            {name}
          </TarvikText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: { paddingHorizontal: 10, paddingVertical: 2, backgroundColor: colors.GRAY_01, ...rounded.xs },
});
