import { useEffect } from 'react';
import { logScreen } from '@/app/core/analytics';
import { logToSentry } from '@/app/core/crashReporting';
import { useCurrentScreen } from '@/app/core/navigation';
import { screens } from './screens';

export function useTrackCurrentScreen() {
  const route = useCurrentScreen();

  useEffect(() => {
    logToSentry(`new screen ${route}`);
    logScreen(screens[route].trackedAs ?? route);
  }, [route]);
}
