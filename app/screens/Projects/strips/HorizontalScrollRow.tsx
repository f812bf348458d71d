import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

export const HorizontalScrollRow = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ row: { gap: 10, paddingHorizontal: 16, paddingVertical: 8 } });
