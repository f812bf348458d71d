import { useSyncExternalStore } from 'react';
import { AppState as Foreground } from 'react-native';
import { useIsScreenCovered } from '@/app/core/navigation';
import { useIsConnected } from '@/platform/network';

function subscribe(onChange: () => void) {
  const subscription = Foreground.addEventListener('change', onChange);
  return () => subscription.remove();
}
const isInForeground = () => Foreground.currentState !== 'background';

/** Whether the screen is visible and the device is online. */
export function useIsVisibleAndOnline() {
  const isCovered = useIsScreenCovered();
  const isShown = useSyncExternalStore(subscribe, isInForeground, isInForeground);
  const isConnected = useIsConnected() !== false;
  return isShown && isConnected && !isCovered;
}
