import { StyleSheet, View } from 'react-native';
import { numberWithCommas } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikText } from '@/ui-kit';

export const FeesTable = ({ fees }: { fees: { value: number; title: string }[] }) => (
  <View style={styles.table}>
    {fees.map(({ value, title }, row) => (
      <View key={title || value} style={[styles.row, row > 0 && styles.line]}>
        <TarvikText customStyle={styles.amount}>{`${numberWithCommas(value)} ${strings('sar')}`}</TarvikText>
        <TarvikText customStyle={styles.title}>{title}</TarvikText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  table: { ...rounded.md, borderWidth: 1, borderColor: colors.GRAY_02, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row' },
  line: { borderTopWidth: 1, borderColor: colors.GRAY_02 },
  amount: { width: '25%', paddingVertical: 12, paddingHorizontal: 8 },
  title: { flex: 1, padding: 12, borderStartWidth: 1, borderColor: colors.GRAY_02 },
});
