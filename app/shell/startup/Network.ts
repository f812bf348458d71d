import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { currentScreen } from '@/app/core/navigation';
import { retryPendingSignOuts, waitForSessionRestore } from '@/app/state';
import { strings } from '@/app/texts';
import { useIsConnected } from '@/platform/network';
import { toast } from '@/ui-kit';

export function Network({ reloadMapRegion }: { reloadMapRegion: () => void }) {
  const isConnected = useIsConnected();
  const reload = useRef(reloadMapRegion);
  reload.current = reloadMapRegion;

  useEffect(() => {
    // The phone hasn't reported its connection yet.
    if (isConnected === undefined) return;
    if (isConnected) {
      retryPendingSignOuts();
      // Restores the session if the app has started offline, even while the user is in the phone's settings.
      waitForSessionRestore();
    }
    if (AppState.currentState !== 'active') return;
    if (!isConnected) toast({ type: 'error', body: strings('network_error') });
    else if (currentScreen() === 'MapScreen') reload.current();
  }, [isConnected]);

  return null;
}
