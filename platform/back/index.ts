import { BackHandler } from 'react-native';
import type { StackHandle } from './types';

export function onBackButton(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

export function exitApp() {
  BackHandler.exitApp();
}

/** Does nothing: the native navigation stack handles the back button by itself. */
export function connectBackButton(_navigationStack: StackHandle) {}
