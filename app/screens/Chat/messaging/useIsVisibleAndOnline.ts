import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { useIsScreenCovered } from '@/app/core/navigation';
import { useIsConnected } from '@/platform/network';

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}
const isInForeground = () => AppState.currentState !== 'background';

export function useIsVisibleAndOnline() {
  const isCovered = useIsScreenCovered();
  const isShown = useSyncExternalStore(subscribe, isInForeground, isInForeground);
  const isConnected = useIsConnected() !== false;
  return isShown && isConnected && !isCovered;
}
