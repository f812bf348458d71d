import { useSyncExternalStore } from 'react';
import { onSimulatedPlatformEvent } from '@/platform/outside/index.web';

export { retry } from './retry';

let connected = navigator.onLine;
const listeners = new Set<(connected: boolean) => void>();

function report(isConnected: boolean) {
  if (isConnected === connected) return;
  connected = isConnected;
  for (const listener of [...listeners]) listener(isConnected);
}

addEventListener('online', () => report(true));
addEventListener('offline', () => report(false));
onSimulatedPlatformEvent('connection', (event) => report(event.connected));

export const isKnownOffline = () => !connected;

export function onConnectionChange(listener: (connected: boolean) => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useIsConnected = (): boolean | undefined =>
  useSyncExternalStore(onConnectionChange, () => connected);
