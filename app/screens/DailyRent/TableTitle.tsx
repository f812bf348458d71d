import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvikText } from '@/ui-kit';

/** Shows a title row at the top of a `TwoToneTable`. */
export const TableTitle = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <TarvikText type="subtitle-3">{title}</TarvikText>
    {children}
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
});
