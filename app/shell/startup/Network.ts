import { useEffect, useRef } from 'react';
import { AppState as Foreground } from 'react-native';
import { appConfig } from '@/app/core/config';
import { currentScreen } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { endFormerLogins, fetchAuthState } from '@/app/state';
import { strings } from '@/app/texts';
import { useIsConnected } from '@/platform/network';
import { toast } from '@/ui-kit';

export function Network({ reloadRegion }: { reloadRegion: () => void }) {
  const isConnected = useIsConnected();
  const reload = useRef(reloadRegion);
  reload.current = reloadRegion;
  const isStarting = useRef(true);

  useEffect(() => {
    if (isConnected) endFormerLogins();
    const isStart = isStarting.current;
    isStarting.current = false;
    if (isConnected === undefined || Foreground.currentState !== 'active') return;
    if (!isConnected) toast({ type: 'error', body: strings('network_error') });
    else if (currentScreen() === 'MapScreen') reload.current();
    // The start restores the login itself. Without network it leaves a token in force but
    // nobody signed in.
    if (isStart) return;
    if (!appConfig.tokens.auth.current || !appStore.getState().auth.user) fetchAuthState();
  }, [isConnected]);

  return null;
}
