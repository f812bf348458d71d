import * as Network from 'expo-network';
import { useSyncExternalStore } from 'react';

// Unknown until the device's first report.
let connected: boolean | undefined;
const listeners = new Set<(connected: boolean) => void>();
let isWatching = false;

function report({ isConnected }: Network.NetworkState) {
  if (isConnected === undefined || isConnected === connected) return;
  connected = isConnected;
  for (const listener of [...listeners]) listener(isConnected);
}

function watch() {
  if (isWatching) return;
  isWatching = true;
  Network.addNetworkStateListener(report);
  Network.getNetworkStateAsync().then(report, () => undefined);
}

export const isKnownOffline = () => connected === false;

export function onConnectionChange(listener: (connected: boolean) => void) {
  watch();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useIsConnected = (): boolean | undefined =>
  useSyncExternalStore(onConnectionChange, () => connected);
