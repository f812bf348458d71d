import 'expo';
import type { ComponentType, ReactNode } from 'react';
import { AppRegistry, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/**
 * Registers the app's root component. Loads the component only when the app has a window, because some
 * modules read the window size while they load. A push message can start the code without a window.
 */
export function startRootComponent(name: string, loadRoot: () => ComponentType) {
  let Root: ComponentType | undefined;
  // React Native calls this function again when the props of the app change. A different component would
  // remount the whole app, so return the same component each time.
  AppRegistry.registerComponent(name, () => {
    Root ??= loadRoot();
    return Root;
  });
}

export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={styles.root}>{children}</GestureHandlerRootView>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
