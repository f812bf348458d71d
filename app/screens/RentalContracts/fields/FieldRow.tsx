import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Fields side by side, each as wide as the others. */
export const FieldRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    {Children.map(Children.toArray(children), (field) => (
      <View style={styles.field}>{field}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
});
