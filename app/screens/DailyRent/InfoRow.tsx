import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, TarvikText } from '@/ui-kit';

interface InfoRowProps {
  label: string;
  /** Under the label, in small print. */
  note?: string;
  value?: string | number | null;
  color?: string;
  /** Makes the value a link. */
  onPress?: () => void;
}

/** A row of a `TwoToneTable`: what it is at the start, its value at the end. */
export const InfoRow = ({ label, note, value, color = colors.GRAY_08, onPress }: InfoRowProps) => (
  <View style={styles.row}>
    <View style={styles.label}>
      <TarvikText type="body-3" color={colors.GRAY_05}>
        {label}
      </TarvikText>
      {note && (
        <TarvikText type="caption-2" color={colors.GRAY_05}>
          {note}
        </TarvikText>
      )}
    </View>
    <Pressable
      accessibilityRole={onPress && 'link'}
      disabled={!onPress}
      hitSlop={12}
      onPress={onPress}
      style={styles.value}
    >
      <TarvikText type="body-3" fontWeight="medium" color={onPress ? colors.BLUE_06 : color}>
        {value}
      </TarvikText>
    </Pressable>
  </View>
);

export const InfoTitle = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <TarvikText type="subtitle-3">{title}</TarvikText>
    {children}
  </View>
);

export const InfoText = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.text}>
    <TarvikText type="body-3" color={colors.GRAY_05}>
      {title}
    </TarvikText>
    <TarvikText type="body-3">{text}</TarvikText>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 8,
  },
  label: { flex: 1 },
  value: { maxWidth: '65%' },
  text: { flex: 1, gap: 4, paddingVertical: 8 },
});
