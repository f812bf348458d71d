import { StyleSheet, View } from 'react-native';
import { inRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikText } from '@/ui-kit';
import type { usePromoCode } from './usePromoCode';

interface SummaryProps {
  price: number;
  promo: ReturnType<typeof usePromoCode>;
}

function Line({ label, amount }: { label: string; amount: string }) {
  return (
    <View style={styles.line}>
      <TarvikText type="body-2" color={colors.GRAY_06} containerStyle={styles.label}>
        {label}
      </TarvikText>
      <TarvikText type="body-2">{amount}</TarvikText>
    </View>
  );
}

export function Summary({ price, promo }: SummaryProps) {
  const { couponCode: promo_code = '', discountPrice, totalPriceAfterDiscount } = promo;
  return (
    <View style={styles.box}>
      {discountPrice > 0 && (
        <>
          <Line label={strings('price')} amount={inRiyals(price)} />
          <Line label={strings('promo_code_caption', { promo_code })} amount={inRiyals(-discountPrice)} />
          <View style={styles.divider} />
        </>
      )}
      <View style={styles.line}>
        <TarvikText type="subtitle-3" containerStyle={styles.label}>
          {strings('total_price')}
        </TarvikText>
        <TarvikText type="subtitle-1" color={colors.PRIMARY_07}>
          {inRiyals(totalPriceAfterDiscount)}
        </TarvikText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.WHITE, padding: 16, gap: 8, ...rounded.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
  divider: { height: 1, backgroundColor: colors.GRAY_01 },
});
