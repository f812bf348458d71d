import { StyleSheet, View } from 'react-native';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikText } from '@/ui-kit';

/** The mobile and fibre coverage, each kind as a small sign. */
export function ListingSTCDetails({ listing }: { listing: ShownListing }) {
  const { fifth_generation, fourth_generation, fiber } = listing.stc_coverage ?? {};
  const signs = [fifth_generation && '5G', fourth_generation && '4G', fiber && strings('fiber')].filter(
    Boolean,
  );
  return (
    <View style={styles.row}>
      {signs.map((sign) => (
        <View key={String(sign)} style={styles.sign}>
          <TarvikText type="caption-1" fontWeight="semiBold" color={colors.BLUE_07}>
            {sign}
          </TarvikText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6 },
  sign: { ...rounded.xs, paddingHorizontal: 6, backgroundColor: colors.BLUE_01 },
});
