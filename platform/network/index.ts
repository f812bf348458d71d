import * as Network from 'expo-network';
import { useSyncExternalStore } from 'react';

export { retry } from './retry';

// Undefined until the device has reported its connection for the first time.
let connected: boolean | undefined;
const listeners = new Set<(connected: boolean) => void>();
let isWatching = false;
let checkTimer: ReturnType<typeof setTimeout>;

const checkConnection = () => Network.getNetworkStateAsync().then(updateConnection, () => undefined);

function updateConnection({ isConnected }: Network.NetworkState) {
  clearTimeout(checkTimer);
  // Check again while offline. Android cuts off apps in the background, and doesn't report when they are
  // connected again.
  if (isConnected === false) checkTimer = setTimeout(checkConnection, 5000);
  if (isConnected === undefined || isConnected === connected) return;
  connected = isConnected;
  for (const listener of [...listeners]) listener(isConnected);
}

function startWatching() {
  if (isWatching) return;
  isWatching = true;
  Network.addNetworkStateListener(updateConnection);
  checkConnection();
}

export const isKnownOffline = () => connected === false;

export function onConnectionChange(listener: (connected: boolean) => void) {
  startWatching();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useIsConnected = (): boolean | undefined =>
  useSyncExternalStore(onConnectionChange, () => connected);
