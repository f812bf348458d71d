import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { appConfig } from '@/app/core/config';
import { currentScreen } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { fetchAuthState, retryPendingSignOuts } from '@/app/state';
import { strings } from '@/app/texts';
import { useIsConnected } from '@/platform/network';
import { toast } from '@/ui-kit';

export function Network({ reloadMapRegion }: { reloadMapRegion: () => void }) {
  const isConnected = useIsConnected();
  const reload = useRef(reloadMapRegion);
  reload.current = reloadMapRegion;
  const isStarting = useRef(true);

  useEffect(() => {
    if (isConnected) retryPendingSignOuts();
    const isStart = isStarting.current;
    isStarting.current = false;
    if (isConnected === undefined || AppState.currentState !== 'active') return;
    if (!isConnected) toast({ type: 'error', body: strings('network_error') });
    else if (currentScreen() === 'MapScreen') reload.current();
    // At startup, `setupTrivialConfig` already restores the session. If that failed because the app was
    // offline, try again when the connection returns.
    if (isStart) return;
    if (!appConfig.tokens.auth.current || !appStore.getState().auth.user) fetchAuthState();
  }, [isConnected]);

  return null;
}
