import { StyleSheet, View } from 'react-native';
import { LabelValueRow } from '@/app/components';
import { formatRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, TarvikSections, TarvikText } from '@/ui-kit';
import type { usePromoCode } from './usePromoCode';

interface PriceSummaryProps {
  price: number;
  promo: ReturnType<typeof usePromoCode>;
}

export function PriceSummary({ price, promo }: PriceSummaryProps) {
  const { couponCode: promo_code = '', discountPrice, totalPriceAfterDiscount } = promo;
  const isReduced = discountPrice > 0;
  return (
    <TarvikSections background="white">
      {isReduced && <LabelValueRow label={strings('price')} value={formatRiyals(price)} />}
      {isReduced && (
        <LabelValueRow
          label={strings('promo_code_caption', { promo_code })}
          value={formatRiyals(-discountPrice)}
        />
      )}
      <View style={styles.total}>
        <TarvikText type="subtitle-3" containerStyle={styles.label}>
          {strings('total_price')}
        </TarvikText>
        <TarvikText type="subtitle-1" color={colors.PRIMARY_07}>
          {formatRiyals(totalPriceAfterDiscount)}
        </TarvikText>
      </View>
    </TarvikSections>
  );
}

const styles = StyleSheet.create({
  total: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
});
