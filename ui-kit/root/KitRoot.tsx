import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { colors } from '../theme';

/**
 * Root view of the app. Keeps screens above Android's navigation bar, which would otherwise cover the buttons
 * at the bottom.
 */
export function KitRoot({ children }: { children: ReactNode }) {
  return (
    <SafeAreaView edges={['bottom']} style={[styles.root, styles.bar]}>
      {/* Absolutely positioned children ignore the padding of `SafeAreaView`, so they need this inner view. */}
      <View style={styles.root}>{children}</View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  bar: { backgroundColor: colors.WHITE },
});
