import * as Network from 'expo-network';
import { useSyncExternalStore } from 'react';

export { retry } from './retry';

// Unknown until the device's first report.
let connected: boolean | undefined;
const listeners = new Set<(connected: boolean) => void>();
let isWatching = false;
let nextLook: ReturnType<typeof setTimeout>;

const look = () => Network.getNetworkStateAsync().then(report, () => undefined);

function report({ isConnected }: Network.NetworkState) {
  clearTimeout(nextLook);
  // Android closes the line to an app in the background, and says nothing when it opens it again.
  if (isConnected === false) nextLook = setTimeout(look, 5000);
  if (isConnected === undefined || isConnected === connected) return;
  connected = isConnected;
  for (const listener of [...listeners]) listener(isConnected);
}

function watch() {
  if (isWatching) return;
  isWatching = true;
  Network.addNetworkStateListener(report);
  look();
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
