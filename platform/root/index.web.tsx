import 'expo';
import type { ComponentType, ReactNode } from 'react';
import { AppRegistry } from 'react-native';

export function registerRoot(name: string, loadRoot: () => ComponentType) {
  AppRegistry.registerComponent(name, loadRoot);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}

/** The gesture library would add a megabyte to the start; a browser needs no root for it. */
export const GestureRoot = ({ children }: { children: ReactNode }) => <>{children}</>;
