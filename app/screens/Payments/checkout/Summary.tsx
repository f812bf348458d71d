import { StyleSheet, View } from 'react-native';
import { ValueBeside } from '@/app/components';
import { inRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikText } from '@/ui-kit';
import type { usePromoCode } from './usePromoCode';

interface SummaryProps {
  price: number;
  promo: ReturnType<typeof usePromoCode>;
}

export function Summary({ price, promo }: SummaryProps) {
  const { couponCode: promo_code = '', discountPrice, totalPriceAfterDiscount } = promo;
  return (
    <View style={styles.box}>
      {discountPrice > 0 && (
        <>
          <ValueBeside label={strings('price')} value={inRiyals(price)} />
          <ValueBeside
            label={strings('promo_code_caption', { promo_code })}
            value={inRiyals(-discountPrice)}
          />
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
  box: { backgroundColor: colors.WHITE, paddingHorizontal: 16, paddingVertical: 8, ...rounded.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  label: { flex: 1 },
  divider: { height: 1, backgroundColor: colors.GRAY_01 },
});
