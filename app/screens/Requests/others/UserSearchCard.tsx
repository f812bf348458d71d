import { StyleSheet, View } from 'react-native';
import type { UserSearch } from '@/app/api/requests';
import { useAppNavigation } from '@/app/core/navigation';
import { BaseTarvikPressable, colors, TarvikText } from '@/ui-kit';
import { formatAreaRange, formatPriceRange } from './formatRanges';
import { MapCategoryToIcon } from './MapCategoryToIcon';

/** Card with a summary of another user's property request. */
export function UserSearchCard({ userSearch }: { userSearch: UserSearch }) {
  const { navigate } = useAppNavigation();
  const area = formatAreaRange(userSearch);
  const price = formatPriceRange(userSearch);
  return (
    <BaseTarvikPressable
      accessibilityRole="button"
      containerStyle={styles.card}
      style={styles.row}
      onPress={() => navigate('UserSearchDetailsScreen', { userSearch })}
    >
      <MapCategoryToIcon category={userSearch.category} />
      <View style={styles.texts}>
        <TarvikText fontWeight="medium">{userSearch.title}</TarvikText>
        {Boolean(area) && (
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {area}
          </TarvikText>
        )}
        {Boolean(price) && (
          <TarvikText type="body-2" fontWeight="semiBold" color={colors.PRIMARY}>
            {price}
          </TarvikText>
        )}
      </View>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 4 },
});
