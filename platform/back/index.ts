import { BackHandler } from 'react-native';
import type { StackHandle } from './types';

export function onHardwareBack(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

export function exitApp() {
  BackHandler.exitApp();
}

/** The native stack listens to the button by itself. */
export function connectStack(_stack: StackHandle) {}
