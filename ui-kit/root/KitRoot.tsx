import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { colors } from '../theme';

/**
 * Stands around the whole app. Android draws an app under its own navigation
 * bar, which would cover the buttons at the foot of every screen.
 */
export function KitRoot({ children }: { children: ReactNode }) {
  return (
    <SafeAreaView edges={['bottom']} style={[styles.root, styles.bar]}>
      {/* What is placed absolutely takes no notice of a padding. */}
      <View style={styles.root}>{children}</View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  bar: { backgroundColor: colors.WHITE },
});
