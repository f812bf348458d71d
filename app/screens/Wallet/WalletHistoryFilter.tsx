import Funnel from 'lucide-react-native/icons/funnel';
import FunnelX from 'lucide-react-native/icons/funnel-x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, RadioOptionsDrawer, TarvikText } from '@/ui-kit';
import type { PointsTransaction } from './operations';

const labels = {
  all: 'all',
  charge: 'points_purchased',
  service: 'points_used',
  expiration: 'points_expired',
} as const;
export type TransactionKind = keyof typeof labels;

export const filterTransactions = (transactions: PointsTransaction[], kind: TransactionKind) =>
  transactions.filter(({ type }) => kind === 'all' || type === kind);

interface WalletHistoryFilterProps {
  transactions: PointsTransaction[];
  kind: TransactionKind;
  onChange: (kind: TransactionKind) => void;
}

/** Heading of the wallet history, with a button that filters the history by type. */
export function WalletHistoryFilter({ transactions, kind, onChange }: WalletHistoryFilterProps) {
  const [isOpen, setIsOpen] = useState(false);
  const options = (Object.keys(labels) as TransactionKind[]).map((value) => ({
    value,
    label: `${strings(labels[value])} (${filterTransactions(transactions, value).length})`,
  }));
  return (
    <View style={styles.row}>
      <TarvikText type="subtitle-2">{strings('records')}</TarvikText>
      <ClickableIcon
        icon={kind === 'all' ? Funnel : FunnelX}
        color={kind === 'all' ? colors.GRAY_05 : colors.PRIMARY}
        accessibilityLabel={strings('filter_by')}
        onPress={() => setIsOpen(true)}
      />
      <RadioOptionsDrawer
        visible={isOpen}
        title={strings('filter_by')}
        items={options}
        defaultValue="all"
        onChangeValue={({ value }) => {
          onChange(value as TransactionKind);
          setIsOpen(false);
        }}
        onDismiss={() => setIsOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
});
