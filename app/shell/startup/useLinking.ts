import { useEffect } from 'react';
import { useAppSelector } from '@/app/core/store';
import { getInitialUrl, onUrl } from '@/platform/linking';
import { handleOpenURL } from './links';

let startLinkHandled = false;

export function useLinking() {
  const isAppReady = useAppSelector((state) => state.general.isAppReady);

  useEffect(() => {
    if (!isAppReady) return;
    if (!startLinkHandled) {
      startLinkHandled = true;
      getInitialUrl().then(handleOpenURL);
    }
    return onUrl(handleOpenURL);
  }, [isAppReady]);
}
