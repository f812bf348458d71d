import { useEffect } from 'react';
import { useAppSelector } from '@/app/core/store';
import { getInitialUrl, onUrl } from '@/platform/linking';
import { handleOpenURL } from './links';

export function useLinking() {
  const isAppReady = useAppSelector((state) => state.general.isAppReady);

  useEffect(() => {
    if (!isAppReady) return;
    getInitialUrl().then(handleOpenURL);
    return onUrl(handleOpenURL);
  }, [isAppReady]);
}
