import { StyleSheet, View } from 'react-native';
import { LabelValueColumn } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { dateTimeFormat, strings } from '@/app/texts';
import { BaseTarvikPressable, colors, rounded, TarvikText } from '@/ui-kit';
import type { Payment } from './operations';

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
        <TarvikText type="body-3" color={colors.GRAY_05}>
          {strings('purchased_service')}
        </TarvikText>
        <TarvikText type="subtitle-3">{content}</TarvikText>
      </View>
      <View style={styles.details}>
        <LabelValueColumn label={strings('payment_method')} value={paid_via} />
        <LabelValueColumn label={strings('payment_date')} value={dateTimeFormat(payment_time * 1000)} />
      </View>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.WHITE, marginHorizontal: 16, marginTop: 10, ...rounded.md },
  content: { padding: 14, gap: 10 },
  details: { flexDirection: 'row', gap: 12 },
});
