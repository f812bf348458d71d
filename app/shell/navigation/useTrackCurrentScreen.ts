import { useEffect } from 'react';
import { logScreen } from '@/app/core/analytics';
import { logToSentry } from '@/app/core/crashReporting';
import { useCurrentScreen } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { globalModals } from '../modals/modals';
import { screens } from './screens';

export function useTrackCurrentScreen() {
  const route = useCurrentScreen();
  const modal = useAppSelector((state) => state.general.globalModalType);

  useEffect(() => {
    logToSentry(`new screen ${route}`);
    logScreen(screens[route].analyticsName ?? route);
  }, [route]);

  useEffect(() => {
    const { analyticsName } = globalModals[modal];
    if (analyticsName) logScreen(analyticsName, 'GlobalModal');
  }, [modal]);
}
