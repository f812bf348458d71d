import { StyleSheet, View } from 'react-native';
import { formatRiyals } from '@/app/domain';
import { colors, rounded, TarvikText } from '@/ui-kit';

interface PackagePriceProps {
  value?: number | null;
  new_value?: number | null;
}

/** Shows the price of a package. During an offer, the former price is crossed out above. */
export function PackagePrice({ value, new_value }: PackagePriceProps) {
  const offer = new_value && new_value !== value ? new_value : undefined;
  const price = offer ?? value;
  if (!price) return null;
  return (
    <View style={styles.box}>
      {offer && Boolean(value) && (
        <TarvikText type="body-1" color={colors.RED} customStyle={styles.former}>
          {formatRiyals(value)}
        </TarvikText>
      )}
      <TarvikText type="subtitle-1" color={colors.PRIMARY_07}>
        {formatRiyals(price)}
      </TarvikText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', padding: 12, backgroundColor: colors.WHITE, ...rounded.md },
  former: { textDecorationLine: 'line-through' },
});
