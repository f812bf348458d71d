import { StyleSheet, View } from 'react-native';
import type { UserSearch } from '@/app/api/requests';
import { useAppNavigation } from '@/app/core/navigation';
import { BaseTarvikPressable, colors, TarvikText } from '@/ui-kit';
import { areaText, priceText } from './bounds';
import { MapCategoryToIcon } from './MapCategoryToIcon';

/** What another user looks for, in short. */
export function UserSearchCard({ userSearch }: { userSearch: UserSearch }) {
  const { navigate } = useAppNavigation();
  const area = areaText(userSearch);
  const price = priceText(userSearch);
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
