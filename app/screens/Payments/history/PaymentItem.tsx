import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import { dateTimeFormat, strings, type TranslationKey } from '@/app/texts';
import { BaseTarvikPressable, colors, rounded, TarvikText } from '@/ui-kit';
import type { Payment } from './operations';

function Detail({ label, value }: { label: TranslationKey; value?: string | null }) {
  return (
    <View style={styles.detail}>
      <TarvikText type="caption-1" color={colors.GRAY_05}>
        {strings(label)}
      </TarvikText>
      <TarvikText type="body-3">{value}</TarvikText>
    </View>
  );
}

export function PaymentItem({ payment }: { payment: Payment }) {
  const { navigate } = useAppNavigation();
  const { type, payment_id, content, paid_via, payment_time } = payment;
  return (
    <BaseTarvikPressable
      onPress={() => navigate('InvoiceScreen', { type, payment_id })}
      containerStyle={styles.card}
      style={styles.content}
    >
      <View>
        <TarvikText type="caption-1" color={colors.GRAY_05}>
          {strings('purchased_service')}
        </TarvikText>
        <TarvikText type="subtitle-3">{content}</TarvikText>
      </View>
      <View style={styles.details}>
        <Detail label="payment_method" value={paid_via} />
        <Detail label="payment_date" value={dateTimeFormat(payment_time * 1000)} />
      </View>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.WHITE, marginHorizontal: 16, marginTop: 10, ...rounded.md },
  content: { padding: 14, gap: 10 },
  details: { flexDirection: 'row', gap: 12 },
  detail: { flex: 1, gap: 2 },
});
