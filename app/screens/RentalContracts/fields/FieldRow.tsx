import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFontScale } from '@/platform/window';

interface FieldRowProps {
  /** Minimum width of a field at the normal font size. In a narrow row, the fields wrap to the next line. */
  minWidth?: number;
  /** Keeps the inputs aligned when some titles take two lines. */
  alignItems?: 'flex-end';
  children: ReactNode;
}

/** Shows form fields side by side with equal widths. */
export const FieldRow = ({ minWidth = 150, alignItems, children }: FieldRowProps) => (
  <View style={[styles.row, { alignItems }]}>
    {Children.map(Children.toArray(children), (field) => (
      <View style={[styles.field, { flexBasis: minWidth * getFontScale() }]}>{field}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  field: { flexGrow: 1, maxWidth: '100%' },
});
