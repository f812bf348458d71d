import { useSyncExternalStore } from 'react';
import { AppState as Foreground } from 'react-native';
import { useIsCovered } from '@/app/core/navigation';
import { useIsConnected } from '@/platform/network';

function subscribe(redraw: () => void) {
  const subscription = Foreground.addEventListener('change', redraw);
  return () => subscription.remove();
}
const isInForeground = () => Foreground.currentState !== 'background';

/** Whether the screen can be seen, and the line carries. */
export function useIsAwake() {
  const isCovered = useIsCovered();
  const isShown = useSyncExternalStore(subscribe, isInForeground, isInForeground);
  const isConnected = useIsConnected() !== false;
  return isShown && isConnected && !isCovered;
}
