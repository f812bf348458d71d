import { Pressable, StyleSheet, View } from 'react-native';
import { asList } from '@/app/core/helpers';
import { formatRiyals } from '@/app/domain';
import { asTranslationKey, strings } from '@/app/texts';
import { colors, Loader, TarvikText, TwoToneTable } from '@/ui-kit';
import type { PayoutDetail } from '../operations';
import { TableTitle } from '../TableTitle';
import { formatPaymentDate } from './formatPaymentDate';
import { useOpenPayoutBooking } from './useOpenPayoutBooking';

type Transaction = NonNullable<PayoutDetail['payment_transactions']>[number];

interface TransactionRowProps {
  transaction: Transaction;
  onOpenBooking: (id: string) => void;
}

function TransactionRow({ transaction, onOpenBooking }: TransactionRowProps) {
  const { resource_type, masked_resource_id, txn_date, amount } = transaction;
  return (
    <View style={styles.row}>
      <TarvikText type="body-3" containerStyle={styles.cell}>
        {strings(asTranslationKey(`payout_type_${resource_type}`))}
      </TarvikText>
      <View style={styles.cell}>
        <Pressable
          accessibilityRole="link"
          hitSlop={8}
          onPress={() => masked_resource_id && onOpenBooking(masked_resource_id)}
        >
          <TarvikText type="body-3" color={colors.BLUE_06}>
            {masked_resource_id ? `${strings('reserve')} ${masked_resource_id}` : '---'}
          </TarvikText>
        </Pressable>
        <TarvikText type="caption-1" color={colors.GRAY_05}>
          {formatPaymentDate(txn_date)}
        </TarvikText>
      </View>
      <TarvikText
        type="body-3"
        color={Number(amount) < 0 ? colors.RED : colors.PRIMARY_07}
        containerStyle={styles.cell}
      >
        {formatRiyals(amount)}
      </TarvikText>
    </View>
  );
}

export function PayoutTransactions({ payout }: { payout: PayoutDetail }) {
  const booking = useOpenPayoutBooking(payout.payout_id);
  const transactions = asList(payout.payment_transactions);
  const headings = [
    strings('payout_resource_type'),
    strings('payout_resource'),
    `${strings('payout_value')} (${strings('sar')})`,
  ];
  return (
    <View>
      <TwoToneTable>
        <TableTitle title={`${strings('payout_transactions')} (${transactions.length})`} />
        <View style={styles.row}>
          {headings.map((heading) => (
            <TarvikText key={heading} type="body-3" color={colors.GRAY_05} containerStyle={styles.cell}>
              {heading}
            </TarvikText>
          ))}
        </View>
        {transactions.map((transaction, index) => (
          <TransactionRow
            // biome-ignore lint/suspicious/noArrayIndexKey: a booking can occur twice, once with a deduction
            key={index}
            transaction={transaction}
            onOpenBooking={booking.submit}
          />
        ))}
      </TwoToneTable>
      {booking.isPending && <Loader overlay />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  cell: { flex: 1 },
});
