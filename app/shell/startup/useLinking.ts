import { useEffect } from 'react';
import { useAppSelector } from '@/app/core/store';
import { getUnhandledInitialUrl, onIncomingUrl } from '@/platform/linking';
import { handleOpenURL } from './links';

export function useLinking() {
  const isAppReady = useAppSelector((state) => state.general.isAppReady);

  useEffect(() => {
    if (!isAppReady) return;
    getUnhandledInitialUrl().then(handleOpenURL);
    return onIncomingUrl(handleOpenURL);
  }, [isAppReady]);
}
