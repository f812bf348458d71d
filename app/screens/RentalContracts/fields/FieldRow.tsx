import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { textScale } from '@/platform/window';

interface FieldRowProps {
  /** What a field needs for texts of the usual size. Where there is less, the fields stand below each other. */
  minWidth?: number;
  /** For fields whose titles take one line or two. */
  alignItems?: 'flex-end';
  children: ReactNode;
}

/** Fields side by side, each as wide as the others. */
export const FieldRow = ({ minWidth = 150, alignItems, children }: FieldRowProps) => (
  <View style={[styles.row, { alignItems }]}>
    {Children.map(Children.toArray(children), (field) => (
      <View style={[styles.field, { flexBasis: minWidth * textScale() }]}>{field}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  field: { flexGrow: 1, maxWidth: '100%' },
});
