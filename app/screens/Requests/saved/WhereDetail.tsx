import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCategories } from '@/app/api/categories';
import { getSearchFields, type WhereInput } from '@/app/domain';
import { strings } from '@/app/texts';
import { border, colors, TarvikText } from '@/ui-kit';
import { mapWhereToIcons } from './mapWhereToIcons';

/** Shows each criterion of a saved search as a chip. */
export function WhereDetail({ data, categoryId }: { data: WhereInput; categoryId: number }) {
  const { categories } = useCategories();
  const chips = useMemo(
    () => mapWhereToIcons(data, getSearchFields(categoryId, categories)),
    [data, categoryId, categories],
  );
  if (!chips.length) return null;
  return (
    <View style={styles.chips}>
      {chips.map(({ key, name, value, Icon }) => (
        <View key={key} style={styles.chip}>
          {Icon && (
            <View accessible={Boolean(name)} role={name ? 'img' : undefined} aria-label={name}>
              <Icon size={18} color={colors.PRIMARY_05} />
            </View>
          )}
          <TarvikText type="caption-1" color={colors.GRAY_07}>
            {value ?? strings('unknown')}
          </TarvikText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    ...border.md,
    borderColor: colors.GRAY_02,
    borderRadius: 14,
  },
});
