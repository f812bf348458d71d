import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { getStatusBarHeight, useWindowScale } from '@/platform/window';
import { colors } from '../theme';
import { FitToWindow } from './FitToWindow';

/** Root view of the app. */
export function KitRoot({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={styles.root}>
      <ScreenArea>{children}</ScreenArea>
    </SafeAreaProvider>
  );
}

/**
 * Keeps screens above Android's navigation bar, which would otherwise cover the buttons at the bottom. Screens
 * leave space for the status bar themselves, but only as much as it needed at startup. The margin at the top
 * adds or removes the difference.
 */
function ScreenArea({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  const spaceInScreens = (getStatusBarHeight() ?? 0) * useWindowScale();
  return (
    <View style={[styles.screens, { marginTop: top - spaceInScreens, marginBottom: bottom }]}>
      <FitToWindow>{children}</FitToWindow>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { backgroundColor: colors.WHITE },
  screens: { flex: 1 },
});
