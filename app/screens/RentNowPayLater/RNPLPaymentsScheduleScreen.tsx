import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout, LabelValueRow } from '@/app/components';
import { useAppRoute } from '@/app/core/navigation';
import { formatRiyals } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, rounded, TarvikText } from '@/ui-kit';

const months = Array.from({ length: 12 }, (_, index) => `rnpl_month_${index + 1}` as TranslationKey);

export function RNPLPaymentsScheduleScreen() {
  const { detail } = useAppRoute<'RNPLPaymentsScheduleScreen'>().params;
  const monthly = formatRiyals(Math.ceil(detail.monthly_payment));
  return (
    <AppLayout headerText={strings('summary')} backgroundColor={colors.GRAY_01}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <LabelValueRow label={strings('total_price')} value={formatRiyals(detail.total_payment)} />
          <LabelValueRow
            label={strings('loan_downpayment')}
            value={formatRiyals(detail.down_payment)}
            color={colors.PRIMARY_07}
          />
        </View>
        <TarvikText type="subtitle-2">{strings('payment_schedule')}</TarvikText>
        <View style={styles.card}>
          {months.map((month, index) => (
            <LabelValueRow
              key={month}
              label={strings(month)}
              value={index ? monthly : strings('loan_downpayment')}
            />
          ))}
        </View>
      </ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  card: { backgroundColor: colors.WHITE, paddingHorizontal: 14, paddingVertical: 6, ...rounded.md },
});
