import { StyleSheet, View } from 'react-native';
import { colors, TarvikText } from '@/ui-kit';

interface AmountRowProps {
  label: string;
  caption?: string;
  amount: string;
  color?: string;
}

export const AmountRow = ({ label, caption, amount, color }: AmountRowProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <TarvikText type="body-2">{label}</TarvikText>
      {caption && (
        <TarvikText type="caption-1" color={colors.GRAY_05}>
          {caption}
        </TarvikText>
      )}
    </View>
    <TarvikText type="body-2" fontWeight="semiBold" color={color}>
      {amount}
    </TarvikText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
});
