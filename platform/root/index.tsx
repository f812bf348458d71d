import 'expo';
import type { ComponentType, ReactNode } from 'react';
import { AppRegistry, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/**
 * A push message starts the code without a window, and the app may be opened with it later: what
 * measures the window is loaded with the root.
 */
export function registerRoot(name: string, loadRoot: () => ComponentType) {
  let Root: ComponentType | undefined;
  // Asked for again when its props change: another one would begin anew.
  AppRegistry.registerComponent(name, () => {
    Root ??= loadRoot();
    return Root;
  });
}

export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={styles.root}>{children}</GestureHandlerRootView>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
