import 'expo';
import type { ComponentType, ReactNode } from 'react';
import { AppRegistry } from 'react-native';

export function startRootComponent(name: string, loadRoot: () => ComponentType) {
  AppRegistry.registerComponent(name, loadRoot);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}

/** Renders only its children: browsers need no gesture root, and the gesture library is about 1 MB. */
export const GestureRoot = ({ children }: { children: ReactNode }) => <>{children}</>;
