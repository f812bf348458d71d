import { useSyncExternalStore } from 'react';
import { onSimulatedPlatformEvent } from '@/platform/simulated/index.web';

export { retry } from './retry';

let connected = navigator.onLine;
const listeners = new Set<(connected: boolean) => void>();

function updateConnection(isConnected: boolean) {
  if (isConnected === connected) return;
  connected = isConnected;
  for (const listener of [...listeners]) listener(isConnected);
}

addEventListener('online', () => updateConnection(true));
addEventListener('offline', () => updateConnection(false));
onSimulatedPlatformEvent('connection', (event) => updateConnection(event.connected));

export const isKnownOffline = () => !connected;

export function onConnectionChange(listener: (connected: boolean) => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useIsConnected = (): boolean | undefined =>
  useSyncExternalStore(onConnectionChange, () => connected);
