import { StyleSheet, View } from 'react-native';
import { ValueBeside } from '@/app/components';
import { inRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, TarvikSections, TarvikText } from '@/ui-kit';
import type { usePromoCode } from './usePromoCode';

interface SummaryProps {
  price: number;
  promo: ReturnType<typeof usePromoCode>;
}

export function Summary({ price, promo }: SummaryProps) {
  const { couponCode: promo_code = '', discountPrice, totalPriceAfterDiscount } = promo;
  const isReduced = discountPrice > 0;
  return (
    <TarvikSections background="white">
      {isReduced && <ValueBeside label={strings('price')} value={inRiyals(price)} />}
      {isReduced && (
        <ValueBeside label={strings('promo_code_caption', { promo_code })} value={inRiyals(-discountPrice)} />
      )}
      <View style={styles.total}>
        <TarvikText type="subtitle-3" containerStyle={styles.label}>
          {strings('total_price')}
        </TarvikText>
        <TarvikText type="subtitle-1" color={colors.PRIMARY_07}>
          {inRiyals(totalPriceAfterDiscount)}
        </TarvikText>
      </View>
    </TarvikSections>
  );
}

const styles = StyleSheet.create({
  total: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
});
