import { StyleSheet, View } from 'react-native';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikText } from '@/ui-kit';

/** Shows the networks available at a listing (5G, 4G, fiber) as badges. */
export function ListingSTCDetails({ listing }: { listing: ShownListing }) {
  const { fifth_generation, fourth_generation, fiber } = listing.stc_coverage ?? {};
  const networks = [fifth_generation && '5G', fourth_generation && '4G', fiber && strings('fiber')].filter(
    Boolean,
  );
  return (
    <View style={styles.row}>
      {networks.map((network) => (
        <View key={String(network)} style={styles.badge}>
          <TarvikText type="caption-1" fontWeight="semiBold" color={colors.BLUE_07}>
            {network}
          </TarvikText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6 },
  badge: { ...rounded.xs, paddingHorizontal: 6, backgroundColor: colors.BLUE_01 },
});
