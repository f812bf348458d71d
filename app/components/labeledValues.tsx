import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, TarvikText } from '@/ui-kit';

interface LabelValueRowProps {
  label: string;
  /** Small text below the label. */
  note?: string;
  value?: string | number | null;
  color?: string;
  /** If set, the value is shown as a link. */
  onPress?: () => void;
}

/** Shows a label at the start of a row and the value at the end. */
export const LabelValueRow = ({
  label,
  note,
  value,
  color = colors.GRAY_08,
  onPress,
}: LabelValueRowProps) => (
  <View accessible={!onPress} style={styles.row}>
    <View style={styles.label}>
      <TarvikText type="body-2" color={colors.GRAY_05}>
        {label}
      </TarvikText>
      {note && (
        <TarvikText type="caption-2" color={colors.GRAY_05}>
          {note}
        </TarvikText>
      )}
    </View>
    <Pressable
      accessible={Boolean(onPress)}
      tabIndex={onPress ? 0 : -1}
      accessibilityRole={onPress && 'link'}
      disabled={!onPress}
      hitSlop={12}
      onPress={onPress}
      style={styles.value}
    >
      <TarvikText type="body-2" fontWeight="medium" color={onPress ? colors.BLUE_06 : color}>
        {value}
      </TarvikText>
    </Pressable>
  </View>
);

interface LabelValueColumnProps {
  label: string;
  value?: string | number | null;
  /** Icon in front of the value. */
  mark?: ReactNode;
}

/** Shows a label with the value below. */
export const LabelValueColumn = ({ label, value, mark }: LabelValueColumnProps) => (
  <View style={styles.column}>
    <TarvikText type="body-3" color={colors.GRAY_05}>
      {label}
    </TarvikText>
    <View style={styles.marked}>
      {mark}
      <TarvikText type="body-2" containerStyle={styles.text}>
        {value}
      </TarvikText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  label: { flex: 1 },
  value: { maxWidth: '70%' },
  column: { flex: 1, gap: 2 },
  marked: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
